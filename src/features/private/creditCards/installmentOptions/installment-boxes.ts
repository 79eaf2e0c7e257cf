/*
 * Turns an instalment program and a card into the boxes that show them. The helpers format single
 * parts: optionText joins term and rate, cardBox wraps the card, and installmentBoxes puts both
 * together with the purchase's details. Missing input gives boxes with undefined values instead of
 * an error.
 */
import { type Card } from '@domains/cards/models/card';
import { type CardInstallmentOption, type CardTransactionInstallment } from '@domains/cards/models/credit-cards';
import { type TranslateService } from '@framework/i18n/translate-service';
import { type BoxRows, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const TEXTS = 'private.credit_cards.installment_options';

/** "12 months - 1.5%" */
export const optionText = ({ numberOfInstallments = '', interestRate }: CardInstallmentOption, texts: TranslateService) =>
  `${numberOfInstallments} ${texts.instant(`${TEXTS}.months`)} - ${interestRate ?? ''}%`;

/** Two cards may look alike but for their numbers, so each page names the one whose purchase it is. */
export const cardBox = (card: Card | null | undefined): RecordBox<never> => ({
  title: 'private.credit_cards.stop_reissue.credit_card',
  card: card ?? undefined,
});

export function installmentBoxes(
  program: CardTransactionInstallment | null | undefined,
  card: Card | null | undefined,
  texts: TranslateService,
): readonly RecordBox<'back'>[] {
  const purchase = program?.elegibleForInstallmentTransaction;
  // selectedInstallmentOption is a position in installmentOptions. ?? keeps a 0, so the first
  // option can be selected, while a missing position becomes -1, which no array holds. The option
  // rows then get undefined, but the purchase's own rows stay filled.
  const option = purchase?.installmentOptions?.[program?.selectedInstallmentOption ?? -1];
  const rows: BoxRows = [
    [`${TEXTS}.installment_options`, option && optionText(option, texts)],
    [`${TEXTS}.description`, purchase?.description],
    [`${TEXTS}.transaction_amount`, purchase?.transactionAmount],
    [`${TEXTS}.next_installment`, option?.monthlyAmount],
    [`${TEXTS}.installment_markup`, option?.singleFeeAmount],
    [`${TEXTS}.installment_full_amount`, option?.fullPlanAmount],
    [`${TEXTS}.start_date`, purchase?.transactionDate],
    [`${TEXTS}.end_date`, option?.expectedEndDate],
  ];
  return [cardBox(card), { title: 'common.details', step: 'back', rows }];
}
