import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { DEFAULT_STATEMENT_DELIVERY_CODE } from '@domains/common/models/app-constants';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { ChangeMonthlyStatementPreference } from '@domains/settings/models/user-settings';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { statementTypeName } from '../statement-types';

/** How the monthly statement comes. Only a branch can undo the electronic one. */
@Component({
  selector: 'ravo-varenta-sms-monthly-statement-preferences-transaction-view',
  imports: [
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    SectionComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiTextComponent,
  ],
  templateUrl: './transaction-view.html',
})
export class VarentaSmsMonthlyStatementPreferencesTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFacade);
  readonly #texts = inject(TranslateService);

  protected readonly sources = [this.#users.statementTypesResponse, this.#users.statementSettingsResponse];
  protected readonly loaded = toSignal(this.#users.getSmsSettingsMonthlyStatementPreferencesInitialData());
  readonly #current = computed(() => this.loaded()?.[1]?.statementDeliveryCode);
  /** Who comes back from the confirmation finds the choice made before. */
  readonly #picked = signal(this.#users.changeMonthlyStatementPreferenceResponse.value?.statementDeliveryCode);

  protected readonly isElectronic = computed(() => this.#current() === DEFAULT_STATEMENT_DELIVERY_CODE);
  protected readonly statementTypes = computed(() =>
    (this.loaded()?.[0] ?? []).map(({ key = '', description }) => ({
      id: key,
      name: statementTypeName(this.#texts, key),
      description,
      disabled: this.isElectronic(),
    })),
  );
  protected readonly ticked = computed(() => this.statementTypes().filter(({ id }) => id === (this.#picked() ?? this.#current())));

  /** The list also reports the tick that it starts with, which is no choice of the customer. */
  protected pick([type]: readonly { readonly id: string }[]): void {
    if (type && type.id !== this.ticked()[0]?.id) this.#picked.set(type.id);
  }

  protected modify(): void {
    const change = new ChangeMonthlyStatementPreference({ statementDeliveryCode: this.ticked()[0].id });
    this.#activeFlow.sendEventAfter(this.#users.createChangeModelStatementPreference(change), { name: 'confirm' });
  }
}
