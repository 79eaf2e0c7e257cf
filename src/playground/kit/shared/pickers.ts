/*
 * Shows the account and beneficiary pickers with fixed data: a searchable one with accounts, an
 * empty one, one with passive accounts only, and one for beneficiaries. What is chosen or added
 * comes back through events to say, which shows it as a toast.
 */
import { Component, inject } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { BeneficiaryPickerComponent } from '@shared/pickers/beneficiary-picker';
import { SayPipe } from '../say';

/**
 * The id completes both spellings of the account number, so 19 ends them in 7519. Ids must have
 * two digits: that gives the 24 characters of a Saudi IBAN and keeps the last group at four.
 */
const account = (id: number, nickName: string, value: number) =>
  new Account({
    id,
    nickName,
    iban: `SA03800000006080101675${id}`,
    formatedIban: `SA03 8000 0000 6080 1016 75${id}`,
    balance: { value, currency: 'SAR', decimals: 2 },
  });

@Component({
  imports: [AccountPickerComponent, BeneficiaryPickerComponent, SayPipe],
  template: `
    <h2 class="p-title">{{ 'An account|حساب' | say }}</h2>
    <ravo-account-picker hasSearch [of]="[]" [accounts]="accounts" [checks]="checks" (chosen)="say($event.nickName)" />
    <h2 class="p-title">{{ 'No account|لا يوجد حساب' | say }}</h2>
    <ravo-account-picker [of]="[]" [accounts]="[]" />
    <ravo-account-picker [of]="[]" [accounts]="[]" [passiveAccounts]="accounts" />
    <h2 class="p-title">{{ 'A beneficiary|مستفيد' | say }}</h2>
    <ravo-beneficiary-picker type="kvb" [of]="[]" [beneficiaries]="beneficiaries" (add)="say('add')" (chosen)="say($event.nickName)" />
  `,
})
export class PickerSamples {
  readonly #notifications = inject(ZuiNotificationService);
  /**
   * Three cases: an ordinary account, a long name with a large balance, and a balance of zero. It
   * has to stay above checks, whose initialiser reads the first entry.
   */
  protected readonly accounts = [
    account(19, 'Salary', 8450.25),
    account(27, 'Savings for the house in the mountains', 12345678.9),
    account(35, 'Empty', 0),
  ];
  /**
   * Here other is the very object at the head of accounts, "Salary", so the picker compares
   * against an account that is also in its list.
   */
  protected readonly checks = {
    title: 'private.transfers.self.error',
    noFunds: 'private.transfers.self.error_empty_account',
    sameAccount: 'private.transfers.self.error_same_account',
    other: this.accounts[0],
  } as const;
  /**
   * The two entries differ in shape: the first has a formatted IBAN, the second only a plain
   * account number, so the picker is shown with both.
   */
  protected readonly beneficiaries = [
    new Beneficiary({ id: 1, nickName: 'Mum', name: 'Huda Al Harbi', account: { formatedIban: 'SA03 8000 0000 6080 1016 7519' } }),
    new Beneficiary({ id: 2, nickName: 'Landlord', name: 'Omar Abdulrahman Al Mutairi', account: { number: '608010167519' } }),
  ];

  /**
   * Receives a nickname or the word 'add'. The default turns an undefined nickname into an empty
   * title.
   */
  protected say(title = ''): void {
    this.#notifications.info({ title });
  }
}
