import { Component, DestroyRef, ErrorHandler, inject, output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { raise } from '@framework/core/state/failures';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BoxComponent } from '@shared/display/box/box';
import { TitleComponent } from '@shared/display/title';
import { type Subscription } from 'rxjs';

const LONGEST = 15;

export class AccountNicknameForm extends ZuiFormModel {
  readonly textField;

  constructor(texts: TranslateService) {
    super();
    this.textField = new ZuiTextFieldModel({
      label: texts.stream('components.account_update_nickname.account_name'),
      validators: [ZuiValidators.required, ZuiValidators.noEmojis, ZuiValidators.maxLength(LONGEST), ZuiValidators.minLength(1)],
    });
    this.init();
  }
}

/** The chosen account gets a name of the customer's own. */
@Component({
  selector: 'ravo-account-update-nickname',
  imports: [BoxComponent, TitleComponent, TranslatePipe, ZuiButtonComponent, ZuiTextFieldComponent],
  template: `
    <ravo-box>
      <ravo-title>{{ 'private.accounts.account_transaction_history.edit_account' | translate }}</ravo-title>
      <zui-text-field [model]="form.textField" />
      <zui-button
        buttonId="saveNickname"
        type="full"
        typeStyle="secondary"
        [text]="'private.accounts.account_transaction_history.save' | translate"
        (execute)="save()"
      />
      <zui-button
        deliberate
        buttonId="cancel"
        type="full"
        typeStyle="tertiary"
        [text]="'common.cancel' | translate"
        (execute)="backEvent.emit()"
      />
    </ravo-box>
  `,
  styles: ':host { display: block; }',
})
export class AccountUpdateNicknameComponent {
  readonly backEvent = output();

  readonly #accounts = inject(AccountsFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  protected readonly form = new AccountNicknameForm(inject(TranslateService));
  #saving?: Subscription;

  constructor() {
    this.form.textField.value = this.#accounts.selectedAccount?.nickName;
    // The next list shows the new name.
    this.#destroyRef.onDestroy(() => this.#accounts.resetResponse('accountsResponse'));
  }

  protected save(): void {
    if ((this.#saving && !this.#saving.closed) || !this.form.check()) return;
    const name = this.form.textField.value ?? '';
    this.#saving = this.#accounts
      .updateAccountNickname(name)
      .pipe(takeUntilDestroyed(this.#destroyRef))
      .subscribe({
        next: () => {
          if (this.#accounts.selectedAccount) this.#accounts.selectedAccount.nickName = name;
          this.backEvent.emit();
        },
        error: (failure) => raise(failure, this.#errors),
      });
  }
}
