/*
 * Second step of registration, and also the page on which the aliases of a registered account are
 * changed. The form supplies a switch for the ID number and a list of fields for each kind of
 * alias, while the facade holds the rows behind them. Proceeding runs in a fixed order: check the
 * fields, write their text into the rows, let the facade judge the aliases, then post them and
 * move on to confirmation. The mode is read once on creation and decides the title, the delete
 * buttons and where going back leads.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { ownFailure, raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { InputTextDeletableFieldComponent } from '@shared/fields/input-text-deletable-field';
import { TextRadioComponent } from '@shared/fields/text-radio';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { IpsProxyAliasForm } from './alias-form';
import { modeTexts } from './mode-texts';

/** The customer types the aliases of a new account, or changes those of a registered one. */
@Component({
  selector: 'ravo-ips-proxy-management-register-account-details-view',
  imports: [
    InputTextDeletableFieldComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TextRadioComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
  ],
  template: `
    <ravo-step-page [title]="title" [stepTitle]="isModification ? undefined : 'common.details'" [step]="2" [steps]="2" (back)="back()">
      <zui-form (submit)="proceed()">
        <ravo-text-radio
          [label]="'private.transfers.ips.ips_proxy_management.id_number_placeholder' | translate"
          [text]="customer()?.idNumber"
          [radioFieldModel]="form.idNumberRadioField"
        />
        <ravo-not-loaded [of]="source" />
        @for (kind of kinds; track kind.type) {
          @let fields = form.fieldsOf(kind.type);
          <div class="kind">
            <zui-button
              type="full"
              typeStyle="primary"
              leftIcon="plus"
              [id]="kind.id"
              [text]="kind.text | translate"
              [disabled]="form.isFull(kind.type)"
              (execute)="kind.add()"
            />
            @for (field of fields; track field; let i = $index) {
              <ravo-input-text-deletable-field
                class="zui-form-field--ltr"
                [model]="field.model"
                [deleteButton]="isModification"
                (deleteClicked)="form.remove(field)"
              >
                <ng-template #labelSuffix>{{ fields.length > 1 ? i + 1 : '' }}</ng-template>
              </ravo-input-text-deletable-field>
            }
          </div>
        }
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
  styles: `
    .kind {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--zui-space-4);
      margin-block-start: var(--zui-space-5);
    }
  `,
})
export class IpsProxyManagementRegisterAccountDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #aliases = inject(IpsProxyManagementFacade);
  readonly #errors = inject(ErrorHandler);

  /**
   * Created in a field initializer because the form calls `inject` itself. The facade must already
   * hold the rows by then, since the form reads them only in its constructor.
   */
  protected readonly form = new IpsProxyAliasForm();
  protected readonly isModification = !!this.#aliases.isModificationFlow;
  protected readonly title = modeTexts(this.#aliases).title;
  protected readonly source = this.#aliases.customerData$;
  protected readonly customer = toSignal(this.source.value$);
  /**
   * `as const` keeps each `type` a literal such as 'MOBILE' instead of a plain string, which
   * `fieldsOf` and `isFull` need to accept it. In the template a number follows the label only
   * when a kind has several fields: two get 1 and 2, a single one gets none.
   */
  protected readonly kinds = [
    {
      type: 'MOBILE',
      id: 'new-mobile-number',
      text: 'private.transfers.ips.ips_proxy_management.add_new_mobile_number',
      // The facade creates the row, so nothing is added when it returns none.
      add: () => this.form.addPhone(),
    },
    {
      type: 'EMAIL',
      id: 'new-email',
      text: 'private.transfers.ips.ips_proxy_management.add_new_email_address',
      add: () => this.form.addEmail(),
    },
  ] as const;

  /**
   * Called both by the button and by submitting the form.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    // Until this point the typed text exists only in the field models, so judging or posting the
    // aliases earlier would use the old values.
    this.form.writeRows();
    // Valid fields alone are not enough: if the facade rejects the aliases as a whole, the failure
    // is raised and the customer stays on the page, with nothing posted.
    if (!this.#aliases.areAliasValid)
      return raise(ownFailure('private.transfers.ips.ips_proxy_management.error_at_least_one_alias'), this.#errors);
    // The event is handed over together with the request, so that confirmation follows the post
    // instead of overtaking it.
    this.#activeFlow.sendEventAfter(this.#aliases.postUpdateProxyAccountAliases(), { name: 'registerAccountConfirm' });
  }

  protected back(): void {
    // Modification and registration enter this page from different places, so each has its own
    // event for leaving it backwards.
    this.#activeFlow.sendEvent({ name: this.isModification ? 'details' : 'back' });
  }
}
