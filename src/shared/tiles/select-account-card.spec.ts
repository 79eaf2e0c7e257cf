import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { Account } from '@domains/accounts/models/account';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { SelectAccountCardComponent } from './select-account-card';

it('an account can get a name, whether it has one or not', () => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideObrTranslate()] });
  const fixture = TestBed.createComponent(SelectAccountCardComponent);
  const heard: string[] = [];
  fixture.componentInstance.editName.subscribe(() => heard.push('name'));
  fixture.componentInstance.actionEvent.subscribe(() => heard.push('account'));
  fixture.componentRef.setInput('isLinkable', true);
  const links = ['Salary', undefined].map((nickName) => {
    fixture.componentRef.setInput('account', new Account({ nickName }));
    fixture.detectChanges();
    const link: HTMLElement = fixture.nativeElement.querySelector('.zui-text--type--link');
    link.click();
    return link.textContent;
  });
  expect(links).toEqual(['Salary', 'private.accounts.account_transaction_history.edit_account']);
  expect(heard).toEqual(['name', 'name']);
});
