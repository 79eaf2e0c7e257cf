import { type Card } from '@domains/cards/models/card';
import { type CreditCardLendingProgramRest } from '@domains/cards/models/card-applications';
import { type CardChangeLimit } from '@domains/cards/models/credit-cards';
import { type TranslateService } from '@framework/i18n/translate-service';
import { declaredRows } from '@shared/cards/lending/declaration';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const TEXTS = 'private.credit_cards.change_limit';

export const changeLimitBoxes = (
  change: CardChangeLimit | null | undefined,
  card: Card | null | undefined,
  declared: CreditCardLendingProgramRest | undefined,
  texts: TranslateService,
): readonly RecordBox<'details' | 'financialInformation'>[] => [
  { title: `${TEXTS}.credit_card_details`, card: card ?? undefined },
  { title: `${TEXTS}.new_limit`, step: 'details', rows: [[`${TEXTS}.amount`, change?.newLimit]] },
  { title: `${TEXTS}.financial_information`, step: 'financialInformation', rows: declaredRows(declared, TEXTS, texts) },
];
