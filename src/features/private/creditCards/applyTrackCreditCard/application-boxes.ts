import { type CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type TranslateService } from '@framework/i18n/translate-service';
import { declaredRows } from '@shared/cards/lending/declaration';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const TEXTS = 'private.credit_cards.apply_track_card';

/** The receipt leaves out the declared expenses. */
export function applicationBoxes(
  cards: CreditCardsFacade,
  texts: TranslateService,
  showExpenses: boolean,
): readonly RecordBox<'back' | 'financial'>[] {
  const application = cards.cardApplication;
  const approved = application?.creditCardCreateApplication?.applicationInformation?.approvedLimitMv;
  return [
    {
      title: 'common.details',
      step: 'back',
      rows: [
        [`${TEXTS}.name_printed_on_card`, application?.namePrintedOnCard],
        [`${TEXTS}.account`, application?.account?.number],
        [`${TEXTS}.payment_method`, cards.savedDataApplication?.paymentMethod?.description],
        [`${TEXTS}.approved_limit`, new Amount({ currency: SAR_CURRENCY, decimals: 2, value: approved?.value, display: approved?.amount })],
        [`${TEXTS}.postal_code`, application?.postalCode],
        [`${TEXTS}.postal_box`, application?.poBox],
      ],
    },
    {
      title: `${TEXTS}.financial_information`,
      step: 'financial',
      rows: declaredRows(cards.selectedCardLendingProgram, 'components.financial_information_confirm', texts, showExpenses),
    },
  ];
}
