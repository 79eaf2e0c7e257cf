/*
 * Gives the beneficiary kinds one common shape, so that the list page can load, draw and act on
 * them without asking which kind it has. Three of them share one builder over their own facades,
 * and Sendora has its own because its model and its requests differ. An action first stores the
 * beneficiary in a facade and then sends a flow event, and the page that opens reads the selection
 * from there.
 */
import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import {
  type BankBeneficiaries,
  BeneficiariesInternationalFacade,
  BeneficiariesKvbFacade,
  BeneficiariesLocalFacade,
} from '@domains/transfers/facades/bank-beneficiaries';
import { BeneficiariesFacade, isActive } from '@domains/transfers/facades/beneficiaries-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { type Asked } from '@framework/core/state/holder';
import { FlowFacade } from '@framework/flows/flow-facade';
import { accountNumberOf } from '@shared/sendora/recipient';
import { dashed, fullName } from '@shared/text/joined';
import { type BENEFICIARY_SECTION_ITEMS } from '@shell/navigation/menus';
import { defer, type Observable } from 'rxjs';

/**
 * Taken from the menu items themselves, so an id added there makes the record of sections below
 * incomplete until it gets one.
 */
export type SectionId = (typeof BENEFICIARY_SECTION_ITEMS)[number]['id'];

interface Card {
  readonly title?: string;
  /**
   * The place counts: the list page shows the first as subscription, the second as biller and the
   * third as name. A missing value stays as undefined so that the others do not move up.
   */
  readonly lines: readonly (string | undefined)[];
  readonly isActive: boolean;
}

/** One kind of beneficiaries: its list, what a card shows of each, and where the card's actions lead. */
export interface Section<T = Beneficiary | SendoraBeneficiary> {
  /** Asks for the list anew, and answers its holder. */
  load(): Asked & { readonly value$: Observable<readonly T[] | null> };
  /**
   * Method syntax matters here: TypeScript compares parameters of methods loosely, which lets a
   * section of one kind stand where the union is expected. The compiler therefore does not stop a
   * mix-up, and an item has to go back to the section whose list it came from.
   */
  card(one: T): Card;
  add(): void;
  edit(one: T): void;
  explain(one: T): void;
  delete(one: T): void;
}

/**
 * Has to run in an injection context. `loadList` arrives as a bare function and is called without
 * its facade, so it must not depend on `this` being set by the call.
 */
function bankSection(id: Exclude<SectionId, 'SENDORA'>, facade: BankBeneficiaries, loadList: (force: true) => void): Section<Beneficiary> {
  const activeFlow = inject(FlowFacade);
  const chosen = inject(BeneficiariesFacade);
  // Both selections are stored before the event is sent, because the pages for the nickname and
  // the activation read them while they are being created.
  const opens = (name: string) => (one: Beneficiary) => {
    chosen.selectedBeneficiary = one;
    chosen.selectedEnum = id;
    activeFlow.sendEvent({ name });
  };
  return {
    load() {
      // The `true` is passed on each call, so choosing a section asks for its list again; the
      // holder then brings the answer.
      loadList(true);
      return facade.beneficiariesResponse;
    },
    // For 'BANK' the second line is left undefined, so the account number is still the third.
    card: (one) => ({
      title: one.nickName,
      lines: [one.name, id === 'BANK' ? undefined : one.bankName, one.account?.number],
      isActive: isActive(one),
    }),
    add: () => activeFlow.sendEvent({ name: 'beneficiaryAdd', data: id }),
    edit: opens('updateBeneficiaryNickname'),
    explain: opens('infoBeneficiary'),
    // Only the id is stored, in the section's own facade, and the event's data says which section
    // it belongs to.
    delete(one) {
      facade.selectedBeneficiaryId = one.id;
      activeFlow.sendEvent({ name: 'beneficiaryDelete', data: id });
    },
  };
}

function sendoraSection(): Section<SendoraBeneficiary> {
  const activeFlow = inject(FlowFacade);
  const facade = inject(SendoraFacade);
  // Editing and explaining both lead to the same event here, unlike the bank sections, which have
  // one for each.
  const open = (one: SendoraBeneficiary) => {
    facade.selectedBeneficiary = one;
    activeFlow.sendEvent({ name: 'sendoraBeneficiaryManagement' });
  };
  return {
    load() {
      facade.loadSendoraBeneficiaries(true);
      return facade.sendoraBeneficiariesResponse;
    },
    card: (one) => ({
      title: fullName(one.firstName, one.middleName, one.lastName),
      lines: [one.deliveryDetail0, dashed(one.deliveryType, one.countryName), accountNumberOf(one)],
      isActive: one.status === 'A',
    }),
    add() {
      facade.beginBeneficiaryAdd();
      activeFlow.sendEvent({ name: 'beneficiaryAdd', data: 'SENDORA' });
    },
    edit: open,
    explain: open,
    delete(one) {
      // Deferred: a second tap is ignored, and must not put another name on the confirmation of the first.
      const created = defer(() => {
        facade.selectedBeneficiaryV2 = one;
        return facade.postSendoraBeneficiaryV2();
      });
      // The stored selection and the post both happen when `created` is subscribed to, and the
      // event is handed over along with it.
      activeFlow.sendEventAfter(created, { name: 'beneficiaryDelete', data: 'SENDORA' });
    },
  };
}

/** Call it in a page of the hub: the sections send their events through that page's `FlowFacade`. */
export function injectSections(): Readonly<Record<SectionId, Section>> {
  // All facades are injected at once, whichever section is opened first, but no list is asked for
  // until a section's `load` is called.
  const [kvb, local, abroad] = [inject(BeneficiariesKvbFacade), inject(BeneficiariesLocalFacade), inject(BeneficiariesInternationalFacade)];
  return {
    BANK: bankSection('BANK', kvb, kvb.loadKvbBeneficiaries),
    LOCAL: bankSection('LOCAL', local, local.loadLocalBeneficiaries),
    SENDORA: sendoraSection(),
    INTERNATIONAL: bankSection('INTERNATIONAL', abroad, abroad.loadInternationalBeneficiaries),
  };
}
