/*
 * Lists what a newcomer can start with, shows or hides each entry by a stream of the onboarding
 * facade, and turns a click into an event for the flow. The streams are read as signals, so the
 * menu follows them as they emit. The view itself decides just where the wallet entry leads; what
 * an event brings about is settled by the flow.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { MenuItemComponent } from '@shared/page/menu-item';
import { OnboardingPageComponent } from '../onboarding-page';

/** What a newcomer can begin with, as far as the bank offers it. */
@Component({
  selector: 'ravo-onboarding-products-view',
  imports: [GenericWrapperComponent, MenuItemComponent, OnboardingPageComponent, TranslatePipe],
  template: `
    <ravo-onboarding-page [referenceAs]="null">
      <ravo-generic-wrapper type="default" [title]="'public.onboarding.sendora_products' | translate">
        @if (offersRegistration()) {
          <ravo-menu-item icon="user" [text]="'public.onboarding.register' | translate" (click)="go('registration')" />
        }
        @if (offersWallet()) {
          <ravo-menu-item
            icon="eWallet"
            [text]="'public.onboarding.e_wallet' | translate"
            (click)="go(opensOnline() ? 'iqama' : 'eWalletDisabled')"
          />
        }
        @if (offersHouseLabour()) {
          <ravo-menu-item icon="home" [text]="'public.onboarding.house_labour' | translate" (click)="go('visitCentre')" />
        }
      </ravo-generic-wrapper>
    </ravo-onboarding-page>
  `,
})
export class OnboardingProductsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);

  /**
   * Without an initial value the signal is undefined until its stream emits, so the entry stays
   * hidden until then. The subscription ends with the component.
   */
  protected readonly offersRegistration = toSignal(this.#onboarding.registerUserAvailable$);
  protected readonly offersWallet = toSignal(this.#onboarding.walletAvailable$);
  protected readonly offersHouseLabour = toSignal(this.#onboarding.houseLaborAvailable$);
  /**
   * Doesn't hide the wallet entry but picks its event: 'iqama' when true, 'eWalletDisabled' when
   * false or not yet known.
   */
  protected readonly opensOnline = toSignal(this.#onboarding.eWalletAvailable$);

  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
