/*
 * Lets the customer choose a biller and then mobiles with an amount for each, and moves on once
 * the choice is complete. A change of biller empties the selection and loads the mobiles, which
 * reach the template as a signal. The selectable wrapper reports its selection back, and proceed
 * checks it before sending the event for the next step.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { type BillerBasic } from '@domains/bills/models/bill-payments';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SelectComponent } from '@shared/fields/select/select';
import { type SelectableItem } from '@shared/fields/selectable-wrapper/selectable-row';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

/**
 * Has to be created in an injection context, because its field initializers call inject; the view
 * does so in a field initializer of its own.
 */
class TransfersMobileMainForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  readonly biller = new ZuiAutocompleteModel<BillerBasic, BillerBasic['id']>({
    label: this.#texts.stream('private.transfers.mobile.biller'),
    placeholder: this.#texts.stream('private.transfers.mobile.select_biller'),
    emptyText: this.#texts.stream('private.transfers.mobile.select_biller'),
    data: inject(BillsFacade).billersResponse,
    // The value of the field is the id, not the whole biller. A biller without a description is
    // listed with an empty text rather than undefined.
    valueGetter: ({ id }) => id,
    textGetter: ({ description }) => description ?? '',
  });

  constructor() {
    super();
    // Fields of a subclass are set after super() returns, so the base constructor could not see
    // biller yet. That is why init is called here and not there.
    this.init();
  }
}

/** Which mobiles get how much. Only this step asks the bank for anything. */
@Component({
  selector: 'ravo-transfers-mobile-main-view',
  imports: [
    PageFootComponent,
    SelectComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.mobile.title" stepTitle="private.transfers.mobile.select_mobile" [step]="1" [steps]="2">
      <ravo-select [model]="form.biller" />
      <ravo-selectable-wrapper showAmount [data]="mobilityList()" (selectedItems)="selectedMobiles = $event">
        <ng-template #itemTemplate let-mobile
          ><zui-text weight="bold">{{ mobile.nickname }}</zui-text></ng-template
        >
      </ravo-selectable-wrapper>
      <ravo-page-foot>
        @for (button of buttons; track button.id) {
          <zui-button
            type="full"
            [id]="button.id"
            [typeStyle]="$first ? 'secondary' : 'tertiary'"
            [text]="button.text | translate"
            (execute)="proceed()"
          />
        }
      </ravo-page-foot>
    </ravo-step-page>
  `,
  styles: 'ravo-selectable-wrapper { margin-block-start: var(--zui-space-4); }',
})
export class TransfersMobileMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #bills = inject(BillsFacade);
  readonly #notices = inject(Notices);

  protected readonly form = new TransfersMobileMainForm();
  protected readonly mobilityList = toSignal(this.#bills.mobilityListResponse.value$);
  /**
   * A plain field is enough: the template writes it, but nothing on the page is drawn from it.
   */
  protected selectedMobiles: readonly SelectableItem[] = [];
  /**
   * The id serves as the key of the loop and as the id of the element, by which mobile.spec.ts
   * finds the recharge button.
   */
  protected readonly buttons = [
    { id: 'recharge', text: 'private.transfers.mobile.recharge_mobile' },
    { id: 'delete', text: 'private.transfers.mobile.delete_mobile' },
    { id: 'add', text: 'private.transfers.mobile.add_mobile' },
  ] as const;

  constructor() {
    this.#bills.loadBillers();
    // Without an argument takeUntilDestroyed needs an injection context, so this subscription
    // belongs in the constructor.
    this.form.biller.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => {
      // The old selection is dropped before the new list is asked for, so proceed does not go by
      // mobiles chosen under the former biller.
      this.selectedMobiles = [];
      this.#bills.loadMobilityList({ query: { type: 'MOBILY' } });
    });
  }

  protected proceed(): void {
    const chosen = this.selectedMobiles;
    // The length is checked first because every() is true for an empty list. Number turns an empty
    // text into 0 and a missing value into NaN, and both count as no amount: with '10' and ''
    // chosen, the second one stops the step and the notice appears.
    if (chosen.length && chosen.every(({ value }) => Number(value))) return this.#activeFlow.sendEvent({ name: 'from' });
    this.#notices.danger({ title: 'private.transfers.mobile.error_select_mobile_amount', level: ZuiNotificationLevel.Trivial });
  }
}
