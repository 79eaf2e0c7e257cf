/*
 * Takes a remittance from quote to payment. Validating and creating both go through `checked`,
 * which reads the stored beneficiary and account, prices the transfer and tests whether it can be
 * paid; only confirming moves money and adds to the history. The quote shown earlier comes back
 * with the transfer, and its total has to match a fresh one.
 */
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { guide } from '../../documents/guide.ts';
import { amount } from '../../values/money.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account } from '../accounts/accounts.ts';
import { cost, pay, type Payment } from '../accounts/payments.ts';
import { remember } from './history.ts';
import { asCommon, fullName, remittee, remittees } from './people.ts';
import { PROMOTION_CODE, quote } from './quote.ts';

guide('Remittances', [
  ['Promotion code, for MoneyGram', PROMOTION_CODE],
  ['Account at Banyan Bank, India', '11 or 14 digits'],
  ['Bank code for a MoneyGram deposit in India', 'BNYN0000412'],
  ['IBAN in the United Kingdom, after "GB"', '29NGTB60161331926819'],
]);

/**
 * The codes match `remitPurpose` of a beneficiary and `purposeReason` of a transfer.
 */
const purposes = [
  { code: '1', description: text('Family support', 'إعالة الأسرة') },
  { code: '2', description: text('Education', 'تعليم') },
  { code: '3', description: text('Medical treatment', 'علاج طبي') },
];

/** Undefined for somebody who is no beneficiary of remittances, null for one without a usual purpose. */
export function usualPurpose(call: Call, id: string): Json {
  const person = remittees(call).find(({ recipientId }) => recipientId === id);
  return person && (purposes.find(({ code }) => code === person.remitPurpose) ?? null);
}

/**
 * Keeps net amount and charges apart, for example 100 and 17.25, because the limit counts only the
 * first. `passive` lets a passive account pay.
 */
const payment = ({ accountFrom, transferInfo }: Json): Payment => ({
  ...{ account: accountFrom, amount: transferInfo.netAmount, charges: transferInfo.fee },
  ...{ limit: 'SENDORA', passive: true },
});

/** The remittance with its quote, if the customer can have it. */
function checked(call: Call, transfer: Json): Json {
  if (transfer.type !== 'SNDPAY') refuse(400, 'WRONG_TYPE', `a remittance is no ${transfer.type}`);
  if (!transfer.purposeReason) refuse(400, 'NO_PURPOSE', 'a remittance needs a purpose');
  // From here on the stored beneficiary counts; of the one sent along only the id is used.
  const beneficiary = remittee(call, transfer.beneficiary?.recipientId);
  if (beneficiary.status !== 'A') decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
  const accountFrom = account(call, transfer.accountFrom?.id);
  if (accountFrom.currency.currency !== 'SAR') refuse(400, 'WRONG_ACCOUNT', 'only accounts in riyals pay remittances');
  const transferInfo = quote(beneficiary, transfer);
  // Possible when the charges come out of the amount: 17.25 riyals for a deposit leave 0, and 10
  // leave -7.25.
  if (transferInfo.netAmount.value <= 0)
    decline(400, 'WRONG_AMOUNT', ['The amount must be more than the fee.', 'يجب أن يكون المبلغ أكبر من الرسوم.']);
  // Called for its refusals, such as too low a balance or a passed limit; the result isn't needed.
  cost(call, payment({ accountFrom, transferInfo }));
  return { beneficiary, accountFrom, transferInfo, amount: amount(transfer.amount.value, transfer.amount.currency) };
}

const remittances = transactions('/private/v1/sendora/transfers', {
  create(call, record) {
    const made = checked(call, record);
    // A transfer without a quote is refused too, as undefined equals no total. The fresh quote is
    // what gets returned.
    if (record['transferInfo']?.sourceAmount?.value !== made.transferInfo.sourceAmount.value)
      refuse(400, 'WRONG_QUOTE', 'a remittance is created with its own quote');
    return made;
  },
  confirm(call, record) {
    const { beneficiary, transferInfo, journalId } = record;
    // Paying goes first: if it is refused, nothing enters the history.
    pay(call, payment(record), { journalId, transactionDescription: fullName(beneficiary), partner: asCommon(beneficiary) });
    const { ref, pickUpCode } = remember(call, beneficiary, transferInfo, payment(record));
    return { sendoraTransferReceipt: { bankReferenceNumber: ref, pickupCode: pickUpCode } };
  },
  // The reference and the pick-up code exist only once `confirm` has answered, hence the optional
  // access.
  receipt: ({ beneficiary, transferInfo: info, sendoraTransferReceipt: receipt, purposeReason }) => [
    'Remittance',
    {
      ...{ Remittance: receipt?.bankReferenceNumber, 'Pick-up code': receipt?.pickupCode, To: fullName(beneficiary) },
      ...{ Country: beneficiary.countryName, Amount: info.netAmount, Fee: info.feeExcludingVat, VAT: info.vatAmountInSAR },
      ...{ Total: info.sourceAmount, 'Paid out': info.destinationAmount, 'Exchange rate': String(info.exchangeRate) },
      Purpose: purposes.find(({ code }) => code === purposeReason)?.description,
    },
  ],
});

export default domain(remittances, {
  'GET /private/v1/purposesSndayTransfers': () => purposes,
  'POST /private/v1/sendora/transfers/validate_transfers': (call) => {
    const { account: number, recipientId, transfer } = call.body;
    // Both are sent twice, beside the transfer and within it, and must agree.
    if (number !== transfer?.accountFrom?.number || recipientId !== transfer.beneficiary?.recipientId)
      refuse(400, 'MIXED', 'account and recipient are not those of the transfer');
    // Gives back only the quote; no money moves and nothing is recorded.
    return checked(call, transfer).transferInfo;
  },
});
