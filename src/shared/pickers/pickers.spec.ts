import { Component, ErrorHandler } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TestBed } from '@angular/core/testing';
import { Account } from '@domains/accounts/models/account';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { CodeGetResponse } from '@framework/core/state/holder';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { type Observable, of, Subject } from 'rxjs';
import { type AccountChecks, AccountPickerComponent } from './account-picker';
import { BeneficiaryPickerComponent } from './beneficiary-picker';

@Component({
  imports: [AccountPickerComponent, BeneficiaryPickerComponent],
  template: `
    <ravo-account-picker [of]="source" [accounts]="accounts()" [checks]="checks" (chosen)="chosen.push($event.nickName)" />
    <ravo-beneficiary-picker [of]="[]" [beneficiaries]="beneficiaries" [before]="before" (chosen)="chosen.push($event.nickName)" />
  `,
})
class Screen {
  readonly source = new CodeGetResponse<Account[]>();
  readonly accounts = toSignal(this.source.value$);
  checks?: AccountChecks;
  readonly beneficiaries = ['Mum', 'Omar'].map((nickName, id) => new Beneficiary({ id, nickName }));
  readonly answers: Subject<unknown>[] = [];
  before?: () => Observable<unknown> = () => this.answers[this.answers.push(new Subject()) - 1];
  readonly chosen: (string | undefined)[] = [];
}

const danger = vi.fn();
const handleError = vi.fn();
function show(screen: Partial<Screen> = {}) {
  TestBed.configureTestingModule({
    providers: [
      provideObrTranslate(),
      { provide: ZuiNotificationService, useValue: { danger, notifications$: of([]) } },
      { provide: ErrorHandler, useValue: { handleError } },
    ],
  });
  const fixture = TestBed.createComponent(Screen);
  Object.assign(fixture.componentInstance, screen);
  fixture.detectChanges();
  const tap = (name: string) => {
    fixture.detectChanges();
    [...(fixture.nativeElement as Element).querySelectorAll<HTMLElement>('[role=button]')]
      .find((tile) => tile.textContent?.includes(name))!
      .click();
  };
  return { ...fixture.componentInstance, fixture, tap };
}

it('refuses an account without funds, then the one at the other side, each with its words', () => {
  const keys = { title: 'common.error', noFunds: 'common.amount', sameAccount: 'common.to' } as const;
  const account = (nickName: string, value: number, formatedIban?: string) => new Account({ nickName, balance: { value }, formatedIban });
  const { source, tap, chosen } = show({ checks: { ...keys, other: { formatedIban: 'SA1' } } });
  source.set([account('empty', 0, 'SA1'), account('same', 1, 'SA1'), account('unknown', 1)]);
  for (const name of ['empty', 'same', 'unknown']) tap(name);
  expect(danger.mock.calls.map(([{ description }]) => description)).toEqual(['common.amount', 'common.to']);
  expect(chosen).toEqual(['unknown']);
});

it.each([false, true])('lets an account without a balance pass only where that is allowed: %s', (allowsUnknownBalance) => {
  const { source, tap, chosen } = show({ checks: { title: 'common.error', noFunds: 'common.amount', allowsUnknownBalance } });
  source.set([new Account({ nickName: 'new' })]);
  tap('new');
  expect(chosen).toEqual(allowsUnknownBalance ? ['new'] : []);
});

it('says that there is nothing only when an empty list has arrived, and asks again for one that failed', () => {
  const { source, fixture } = show();
  const says = () => {
    fixture.detectChanges();
    return fixture.nativeElement.querySelector('ravo-account-picker [role=status]')?.textContent.trim();
  };
  expect(says()).toBeUndefined();
  source.begin(() => {
    source.clearError();
    source.set([]);
  });
  source.fail('cut off');
  expect(says()).toContain('common.not_loaded');
  fixture.nativeElement.querySelector('ravo-not-loaded button').click();
  expect(says()).toBe('common.no_accounts_available');
});

it('lets the newest choice count once its request is answered', () => {
  vi.useFakeTimers();
  const { tap, answers, chosen } = show();
  tap('Mum');
  tap('Omar');
  answers[0].next(1);
  answers[1].error('refused');
  tap('Mum');
  expect(chosen).toEqual([]);
  answers[2].next(null);
  answers[2].next(null);
  vi.runAllTimers();
  expect([chosen, handleError.mock.calls]).toEqual([['Mum'], [['refused']]]);
  vi.useRealTimers();
});
