import { Component, DestroyRef, inject, input, output } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { TermsType } from '@framework/core/codes/choices';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { Subject } from 'rxjs';
import { TermsAndConditionsComponent, type TermsLinkConfig } from './terms-and-conditions';
import { TransactionMfaComponent } from './transaction-mfa';

/**
 * The foot of a confirmation: the terms with a button, or the entry for the code that the transaction waits for. Both end in
 * `confirm`. Cancel shows only if `cancel` has a listener.
 */
@Component({
  selector: 'ravo-mfa-confirm',
  imports: [TermsAndConditionsComponent, TransactionMfaComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    @if (pending(); as pending) {
      <ravo-mfa
        [config]="termsConfig()"
        [mfaResponse]="pending"
        [isRefused]="isRefused()"
        (accept)="confirm.emit()"
        (openTermsAndConditions)="onTermsClick()"
      />
    } @else {
      <ravo-terms-and-conditions [config]="termsConfig()" (linkClicked)="onTermsClick()" />
    }
    @if (!pending()) {
      <zui-button
        id="confirm"
        deliberate
        type="full"
        typeStyle="secondary"
        [text]="confirmText() ?? ('common.confirm' | translate)"
        [disabled]="disabledConfirm()"
        (execute)="confirm.emit()"
      />
    }
    @if (canCancel() ?? cancel$.observed) {
      <zui-button
        id="cancel"
        deliberate
        type="full"
        typeStyle="tertiary"
        [text]="cancelText() ?? ('common.cancel' | translate)"
        (execute)="cancel$.next()"
      />
    }
  `,
  styles: ':host { display: grid; gap: var(--zui-space-2); } zui-button { margin: 0; }',
})
export class MfaConfirmComponent {
  readonly disabledConfirm = input<boolean | null>();
  /** What the last code was meant for has failed, and may be tried again. */
  readonly isRefused = input(false);
  /** Whose document the terms link opens. */
  readonly purpose = input<string | null>();
  /** An address in place of that document. */
  readonly terms = input<string | null>();
  readonly termsConfig = input<TermsLinkConfig | null>();
  readonly confirmText = input<string | null>();
  readonly cancelText = input<string | null>();
  /** Shows or hides Cancel, with or without a listener. */
  readonly canCancel = input<boolean>();

  readonly confirm = output();
  protected readonly cancel$ = new Subject<void>();
  readonly cancel = outputFromObservable(this.cancel$);

  readonly #terms = inject(TermsFacade);
  readonly #browser = inject(SystemBrowserFeature);
  readonly #mfa = inject(MfaFacade);
  protected readonly pending = this.#mfa.pending;

  constructor() {
    inject(DestroyRef).onDestroy(() => this.#mfa.reset());
  }

  protected onTermsClick(): void {
    const address = this.terms();
    if (!address) this.#terms.openTerms(this.purpose() ?? TermsType.GENERIC);
    else this.#browser.open(address).subscribe({ error: (error) => console.debug('The terms can not be shown.', error) });
  }
}
