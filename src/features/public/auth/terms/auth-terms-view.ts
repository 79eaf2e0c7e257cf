/*
 * Puts the bank's new terms before a customer and sends nothing to accept them until a checkbox is
 * ticked. Creating the component sets the title and loads the terms; after that there are two ways
 * out, confirming and cancelling. Both build a stream that does the work and hand it to the flow
 * with the event that is to follow, so neither subscribes here.
 */
import { Component, inject } from '@angular/core';
import { RememberedUserService } from '@domains/identity/facades/remembered-user';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { LoginFacade } from '@framework/core/login/login';
import { forLog } from '@framework/core/state/failures';
import { nothingSent } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { catchError, defer, of, switchMap } from 'rxjs';
import { AuthPageComponent } from '../auth-page';

export class AuthTermsFormModel extends ZuiFormModel {
  /**
   * `inject` works only in an injection context, so this model has to be created in one, as the
   * component's field initialiser does.
   */
  readonly checkValue = new ZuiCheckboxModel({ label: inject(TranslateService).stream('public.auth.terms_proceeding') });

  constructor() {
    super();
    // Comes after `super()` because `checkValue` is assigned only once the base constructor has
    // returned.
    this.init();
  }
}

/** The bank has new terms. Without them accepted nobody goes on. */
@Component({
  selector: 'ravo-auth-terms-view',
  imports: [
    AuthPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
    ZuiFormComponent,
    ZuiPanelComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  template: `
    <ravo-auth-page (back)="onCancel()">
      <zui-form (submit)="onConfirm(); confirmButton.showStarted()">
        <zui-panel [header]="false">
          <zui-text type="h2">{{ 'common.terms.link' | translate }}</zui-text>
          <zui-text>{{ 'common.terms.new_terms_description' | translate }}</zui-text>
          <zui-checkbox-field [model]="form.checkValue">
            <ng-template #after>
              <zui-text type="link" zuiPress role="link" (click)="terms.openTerms('LOGIN')">{{
                'common.terms.checkbox_link' | translate
              }}</zui-text>
            </ng-template>
          </zui-checkbox-field>
        </zui-panel>
        <zui-button
          #confirmButton
          type="full"
          typeStyle="primary"
          [text]="'public.auth.confirm' | translate"
          [disabled]="!form.checkValue.value"
          (execute)="onConfirm()"
        />
        <zui-button deliberate type="full" typeStyle="tertiary" [text]="'public.auth.cancel' | translate" (execute)="onCancel()" />
      </zui-form>
    </ravo-auth-page>
  `,
  styles: `
    zui-text + zui-text {
      margin-block-start: var(--zui-space-2);
    }

    zui-checkbox-field {
      margin-block-start: var(--zui-space-5);
    }
  `,
  host: { class: 'layout-public-views' },
})
export class AuthTermsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);
  readonly #users = inject(RememberedUserService);
  protected readonly terms = inject(TermsFacade);
  protected readonly form = new AuthTermsFormModel();

  constructor() {
    inject(ZuiHeaderService).setTitle('terms');
    // The link in the template opens the terms under this same key, `LOGIN`; change both together.
    this.terms.loadTerms('LOGIN');
  }

  /** A failure leads back to the login, with a notice. If the phone was offline, the customer can confirm again. */
  protected onConfirm(): void {
    // The disabled button alone isn't enough: the form's own submit calls this method too, whether
    // or not the box is ticked.
    if (!this.form.checkValue.value) return;
    const accepted = this.#login.acceptTerms().pipe(
      catchError((failure) => {
        // With nothing sent, the page stays as it is. Otherwise the bank may have had the request,
        // so the customer doesn't simply repeat it from here.
        if (!nothingSent(failure)) this.#activeFlow.sendEvent({ name: 'back' });
        // Thrown on so that `accepted` still ends as a failure; a value returned here would pass
        // for an acceptance.
        throw failure;
      }),
    );
    this.#activeFlow.sendEventAfter(accepted, { name: 'confirm' });
  }

  /** Signs out and forgets the remembered user, also when the logout request fails. */
  protected onCancel(): void {
    // `defer` turns an exception thrown by the call itself into a stream error, so `catchError`
    // covers it too. That handler emits one value, undefined, which is enough for `switchMap` to
    // go on to `forget()`.
    const loggedOut = defer(() => this.#login.tryDoLogout()).pipe(
      catchError((failure: unknown) => of(console.debug('The bank did not confirm the logout.', forLog(failure)))),
      switchMap(() => this.#users.forget()),
    );
    this.#activeFlow.sendEventAfter(loggedOut, { name: 'back' });
  }
}
