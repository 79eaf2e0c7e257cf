import { provideHttpClient } from '@angular/common/http';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { type IpsProxyAccountEntry } from '@domains/transfers/api/ips-private-custom';
import { IPSProxyAccount } from '@domains/transfers/models/ips';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { InputTextDeletableFieldComponent } from '@shared/fields/input-text-deletable-field';
import { IpsAccountListElementComponent } from './ips-account-list-element';

@Component({
  imports: [InputTextDeletableFieldComponent, IpsAccountListElementComponent],
  template: `
    <ravo-ips-account-list-element [account]="account" (click)="heard.push('open')" (deleteClicked)="heard.push($event)" />
    <ravo-input-text-deletable-field deleteButton [model]="model" (click)="heard.push('open')" (deleteClicked)="heard.push($event)" />
  `,
})
class Screen {
  readonly account: IpsProxyAccountEntry = { accountDetails: new IPSProxyAccount({ iban: 'SA00' }), aliases: [] };
  readonly model = new ZuiTextFieldModel();
  readonly heard: unknown[] = [];
}

it('deletes a row or a field without opening it', async () => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideObrTranslate()] });
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const { account, heard } = fixture.componentInstance;
  const page: HTMLElement = fixture.nativeElement;
  for (const trash of page.querySelectorAll<HTMLElement>('.zui-icon-trash')) trash.click();
  expect(heard).toEqual([account, {}]);
  expect(page.querySelector('.zui-icon-trash')!.ariaLabel).toMatch(/: SA00$/);
  page.querySelector<HTMLElement>('ravo-value')!.click();
  expect(heard.at(-1)).toBe('open');
});
