import { type Card } from '@domains/cards/models/card';
import { type CardReissue, type CardStop } from '@domains/cards/models/credit-cards';
import { DebitCard, type DebitCardReissue, type DebitCardStop } from '@domains/cards/models/debit-cards';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { type Confirmation } from '@shared/confirmation/confirmation';
import { type Observable } from 'rxjs';

export type AnyCard = Card | DebitCard;

export enum StopReissueSection {
  STOP = 1,
  REISSUE = 2,
}

export interface StopReason {
  readonly value: string;
  readonly text: string;
}

/** What stopping and re-issuing does differently for credit and for debit cards. The routes of each flow provide their own. */
export abstract class StopReissueCards<C = AnyCard, Stop = CardStop | DebitCardStop, Reissue = CardReissue | DebitCardReissue> {
  abstract readonly texts: 'private.credit_cards.stop_reissue' | 'private.accounts.debit_card_stop_ressue';
  /** Above the card that is re-issued. */
  abstract readonly cardTitle: TextKey;
  abstract card: C | null | undefined;
  /** The transactions, as the bank last answered them. */
  abstract readonly stop: Stop | null | undefined;
  abstract readonly reissue: Reissue | null | undefined;

  /** Where the cards come from. */
  abstract readonly source: Asked;
  abstract loadCards(): Observable<readonly C[]>;
  /** A card may stand in neither list. */
  abstract sectionOf(card: C): StopReissueSection | undefined;
  abstract readonly reasonsSource: Asked;
  abstract loadReasons(): Observable<readonly StopReason[]>;
  abstract reasonText(code: string | undefined): string | undefined;

  abstract createStop(card: C, reason: StopReason): Observable<Stop>;
  abstract createReissue(card: C): Observable<Reissue>;
  /** Both have the exits `back` and `cancel`, and may have `edit`. */
  abstract confirmStop(): Confirmation<Stop>;
  abstract confirmReissue(): Confirmation<Reissue>;
  abstract reset(): void;

  text<const N extends string>(name: N) {
    return `${this.texts}.${name}` as const;
  }
}

/** What both kinds of card say under names of their own. */
export function factsOf(card: AnyCard | null | undefined) {
  return card instanceof DebitCard
    ? { name: card.nameOnCard, number: card.accountNumber, status: card.statusDesc, expiry: card.expiryDate, tile: { debitCard: card } }
    : {
        name: card?.nickName,
        number: card?.number,
        status: card?.statusDescription,
        expiry: card?.expiryDate,
        tile: { card: card ?? undefined },
      };
}
