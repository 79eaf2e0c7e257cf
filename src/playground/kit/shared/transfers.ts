/*
 * Brings the steps of a transfer together on one page: choosing a beneficiary, entering an amount
 * with and without a currency choice, and checking the record boxes. Models and records are
 * created once with the component and handed down as inputs. Outputs of the first and last part
 * write to a single signal, printed at the bottom, so it shows the latest action and not a
 * history.
 */
import { Component, signal } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { Amount } from '@domains/common/models/amount';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { Transfer } from '@domains/transfers/models/transfers';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { TransferToComponent } from '@shared/transfers/transfer-to';
import { of } from 'rxjs';
import { sayText } from '../forms/say-text';

/**
 * Replaces CommonFacade for this component and its children. Loading default purposes emits null
 * at once and completes, and the stored response is an empty object, so no request is made.
 */
@Component({
  imports: [TransferAmountComponent, RecordBoxesComponent, TransferToComponent],
  providers: [
    { provide: CommonFacade, useValue: { loadDefaultPurposesPrivateByBeneficiaryId: () => of(null), defaultPurposeResponse: {} } },
  ],
  template: `
    <ravo-transfer-to
      type="kvb"
      [of]="[]"
      [draft]="draft"
      [beneficiaries]="beneficiaries"
      (chosen)="done.set('chosen')"
      (add)="done.set('add')"
    />
    <ravo-transfer-amount [amount]="amount" [currency]="currency" />
    <ravo-transfer-amount currencyText="private.transfers.local.saudiCurrency" [amount]="riyals" />
    <ravo-record-boxes [boxes]="boxes" (edit)="done.set($event)" />
    {{ done() }}
  `,
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
})
export class TransferSamples {
  /**
   * Typed as a string by its initial value, so whatever the record boxes emit on edit has to be a
   * string too.
   */
  protected readonly done = signal('');
  protected readonly draft = { transfer: new Transfer(), selectedPurpose: null };
  /**
   * A model of its own, apart from amount: the two amount fields are on the page together and
   * would otherwise share one input.
   */
  protected readonly riyals = new ZuiNumberModel({ label: sayText('Amount|المبلغ'), placeholder: '0.00', decimals: 2 });
  protected readonly beneficiaries = [
    new Beneficiary({ id: 1, nickName: 'Mum', name: 'Sample Person', account: { number: '123456789012' } }),
  ];
  protected readonly amount = new ZuiNumberModel({ label: sayText('Amount|المبلغ'), placeholder: '0.00', decimals: 2 });
  /**
   * Text and value are the same code, so the default 'SAR' selects the first entry.
   */
  protected readonly currency = new ZuiSelectModel({ data: ['SAR', 'USD'].map((text) => ({ text, value: text })), defaultValue: 'SAR' });
  /**
   * Three shapes of a box: one with an account, one with a party and free lines, and one with rows
   * that pair a translation key with an Amount. The step differs from box to box.
   */
  protected readonly boxes: readonly RecordBox[] = [
    {
      title: 'common.from',
      step: 'from',
      account: new Account({
        nickName: 'Salary',
        iban: 'SA0012341234123412341234',
        balance: { value: 8450.25, currency: 'SAR', decimals: 2 },
      }),
    },
    {
      title: 'common.to',
      step: 'main',
      party: { nickName: 'Mum', name: 'Sample Person' },
      lines: ['SA0043214321432143214321'],
    },
    { title: 'common.details', step: 'details', rows: [['common.amount', new Amount({ value: 120, currency: 'SAR', decimals: 2 })]] },
  ];
}
