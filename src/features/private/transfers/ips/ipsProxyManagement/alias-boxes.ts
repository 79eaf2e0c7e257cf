/*
 * Turns an account and its aliases into two record boxes, one for the account and one for the
 * details. Three small functions gather the data from different places in the facade: the current
 * account, the same with a deactivation reason, or the response to an update. They all return one
 * shape, so the component needn't know which stage of the flow it serves. An Edit link travels
 * back to the parent as the name of the step to open.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { type IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { type IPSProxyAlias } from '@domains/transfers/models/ips';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { type BoxRow, type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';

/**
 * Only the value is displayed, so the rest of the alias model isn't required of a caller.
 */
type Alias = Pick<IPSProxyAlias, 'aliasValue'>;
/**
 * The steps that a box can link back to. Both names are also steps of the alias management flow.
 */
type Step = 'registerAccount' | 'registerAccountDetails';

/** An account with its aliases. */
export interface AliasSummary {
  /**
   * May be missing or null, in which case the boxes still appear, with an empty IBAN and name.
   */
  readonly account?: { readonly iban?: string; readonly shortName?: string } | null;
  readonly idNumber?: Alias;
  readonly phones: readonly Alias[];
  readonly emails: readonly Alias[];
  /** Why they are deactivated. */
  readonly deactivation?: { readonly description?: string } | null;
}

/**
 * Reads the facade at the moment of the call. The result is a plain object, so a caller that needs
 * newer data has to call again.
 */
export const currentAliases = (facade: IpsProxyManagementFacade): AliasSummary => ({
  account: facade.currentAccount?.accountDetails,
  idNumber: facade.currentAccountIdNumber,
  phones: facade.currentAccountPhones,
  emails: facade.currentAccountEmails,
});

/**
 * Adds the deactivation response to the current account, so that request must have been answered
 * for the reason to show.
 */
export const deactivatedAliases = (facade: IpsProxyManagementFacade): AliasSummary => ({
  ...currentAliases(facade),
  deactivation: facade.postProxyManageResponse.value,
});

/** Those that a registration or modification adds or changes. */
export const updatedAliases = (facade: IpsProxyManagementFacade): AliasSummary => ({
  account: facade.updateTransactionResponse.value,
  idNumber: facade.updateTransactionResponseIdNumber,
  phones: facade.updateTransactionResponsePhones,
  emails: facade.updateTransactionResponseEmails,
});

/** The account and its aliases, as every page of this flow shows them. */
@Component({
  selector: 'ravo-alias-boxes',
  imports: [RecordBoxesComponent],
  template: '<ravo-record-boxes [boxes]="boxes()" (edit)="edit.emit($event)" />',
  styles: ':host { display: block; }',
  host: { class: 'zui-component' },
})
export class AliasBoxesComponent {
  readonly aliases = input.required<AliasSummary>();
  /** The steps that get an Edit link. */
  readonly editable = input<readonly Step[]>([]);
  readonly edit = output<Step>();

  readonly #texts = inject(TranslateService);

  /**
   * Recomputed when either input changes, because `linked` reads the editable steps inside the
   * computation.
   */
  protected readonly boxes = computed((): readonly RecordBox<Step>[] => {
    const { account, idNumber, phones, emails, deactivation } = this.aliases();
    // An undefined step leaves the box without a link. With `['registerAccountDetails']` as the
    // editable steps, the account box gets undefined and the details box gets its step.
    const linked = (step: Step) => (this.editable().includes(step) ? step : undefined);
    return [
      {
        title: 'common.account',
        step: linked('registerAccount'),
        account: new Account({ iban: account?.iban, nickName: account?.shortName }),
      },
      {
        title: 'common.details',
        step: linked('registerAccountDetails'),
        rows: [
          ['private.transfers.ips.ips_proxy_management.account', account?.iban],
          idNumber && ['private.transfers.ips.ips_proxy_management.id_number', idNumber.aliasValue],
          ...this.#numbered('private.transfers.ips.ips_proxy_management.mobile_number', phones),
          ...this.#numbered('private.transfers.ips.ips_proxy_management.email', emails),
          deactivation && ['private.transfers.ips.ips_proxy_management.reason_otp_out', deactivation.description],
        ],
      },
    ];
  });

  /**
   * Adds a number to the label only when there are several aliases of a kind. Two phones give the
   * label followed by 1 and by 2, a single phone keeps the plain text key, and an empty list gives
   * no rows. The numbered form is translated here because a number can't be appended to a key.
   */
  #numbered(label: TextKey, aliases: readonly Alias[]): BoxRow[] {
    return aliases.map(({ aliasValue }, i) => [
      aliases.length > 1 ? { text: `${this.#texts.instant(label)} ${i + 1}` } : label,
      aliasValue,
    ]);
  }
}
