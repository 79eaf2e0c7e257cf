/*
 * Shows the main-account row, the nickname editor and a file input around an avatar, and reports
 * their events as toasts. The component provides its own AccountsFacade, a small object shared by
 * the constructor and the child components, so the account selected in the constructor is the one
 * the children find on it.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { Account } from '@domains/accounts/models/account';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { AccountPrimaryComponent } from '@shared/accounts/account-primary';
import { AccountUpdateNicknameComponent } from '@shared/accounts/account-update-nickname';
import { FileInputAsyncComponent } from '@shared/fields/file-input/file-input-async';
import { of } from 'rxjs';
import { SayPipe } from '../say';

/**
 * In the facade object, updateAccountNickname emits null at once and completes, and resetResponse
 * does nothing, so no nickname is stored. Two things are called say in the template: after a | it
 * is the pipe, and in an event handler it is the method below.
 */
@Component({
  imports: [AccountPrimaryComponent, AccountUpdateNicknameComponent, FileInputAsyncComponent, SayPipe, ZuiAvatarComponent],
  providers: [{ provide: AccountsFacade, useValue: { updateAccountNickname: () => of(null), resetResponse: () => undefined } }],
  template: `
    <h2 class="p-title">{{ 'The main account|الحساب الرئيسي' | say }}</h2>
    @for (account of accounts; track account.id) {
      <ravo-account-primary [account]="account" (actionEvent)="say('account')" (makeAccountMain)="say('main')" />
    }
    <h2 class="p-title">{{ 'Its name|اسمه' | say }}</h2>
    <ravo-account-update-nickname (backEvent)="say('back')" />
    <h2 class="p-title">{{ 'A picture|صورة' | say }}</h2>
    <ravo-file-input-async canUpload label="SH" internalId="sample" accept="image/*" [maxFileSize]="524288" (change)="say($event.fileName)">
      <zui-avatar initials="SH" />
    </ravo-file-input-async>
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class AccountNameSamples {
  readonly #notifications = inject(ZuiNotificationService);
  /**
   * The flag sets primary and the array index becomes the id: true gives account 0, "Salary", and
   * false gives account 1 with a deliberately long name. The ids are also the track keys.
   */
  protected readonly accounts = [true, false].map(
    (primary, id) =>
      new Account({
        id,
        primary,
        nickName: primary ? 'Salary' : 'Savings for the house in the mountains',
        statusDescription: 'ACTIVE',
        formatedIban: 'SA03 8000 0000 6080 1016 7519',
        balance: { value: 12345678.9, currency: 'SAR', decimals: 2 },
      }),
  );

  constructor() {
    // Field initialisers run before the constructor body, so accounts is already filled. Child
    // components are created later and therefore find the selected account in place. inject
    // returns the object from this component's own providers, not an application-wide facade.
    inject(AccountsFacade).selectedAccount = this.accounts[0];
  }

  /**
   * An undefined argument, such as a missing fileName, becomes an empty title through the default;
   * null would not be replaced.
   */
  protected say(title = ''): void {
    this.#notifications.info({ title });
  }
}
