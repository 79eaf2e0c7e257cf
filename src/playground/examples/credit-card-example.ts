/*
 * Builds fixed sample records for the card and account tiles and hands them to an external
 * template. The records go through the domain model classes, so the tiles get the same kind of
 * object as elsewhere, but nothing is fetched. One masked number is shared by the three card
 * records. The event handlers write to the console and change no state, so clicking a tile leaves
 * the samples as they were.
 */
import { Component } from '@angular/core';
import { Account, AccountEnums } from '@domains/accounts/models/account';
import { Card, CardEnums } from '@domains/cards/models/card';
import { CardDetail, CardDetailEnums } from '@domains/cards/models/credit-cards';
import { DebitCard, DebitCardEnums } from '@domains/cards/models/debit-cards';
import { DeviceRest } from '@domains/settings/models/cnc';
import type { IpsProxyAccountEntry } from '@domains/transfers/api/ips-private-custom';
import { IPSProxyAccount } from '@domains/transfers/models/ips';
import { IpsAccountListElementComponent } from '@shared/accounts/ips-account-list-element';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { PushDeviceCardComponent } from '@shared/tiles/push-device-card/push-device-card';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { StopDebitCardComponent } from '@shared/tiles/stop-debit-card';
import { sar } from './samples';

/**
 * Sixteen characters with the middle six masked. The first six stay readable because the credit
 * card records cut their product and type ids from them: `slice(0, 6)` gives '123456'. Masking
 * those too would change both ids.
 */
const number = '123456XXXXXX1234';

@Component({
  selector: 'ravo-app-credit-card-component-example-view',
  imports: [
    CreditCardComponent,
    IpsAccountListElementComponent,
    PushDeviceCardComponent,
    SelectAccountCardComponent,
    StopDebitCardComponent,
  ],
  templateUrl: './credit-card-example.html',
})
export class CreditCardComponentExampleViewComponent {
  /**
   * A closed card that is neither hidden nor locked: the status is separate from those two flags.
   * Its balance of 35.93 stands against a limit of 400, while the card level limit is zero.
   */
  protected readonly card = new Card({
    id: 30,
    status: CardEnums.Status.CLOSED,
    type: CardEnums.Type.CREDIT,
    nickName: 'Credit Card',
    statusDescription: 'CLOSED',
    number,
    productId: number.slice(0, 6),
    balance: sar(35.93),
    cardLimit: sar(400),
    cardLevelLimit: sar(0),
    cardType: 'MasterCardPlatinum',
    expiryDate: '2024-10-31',
    primary: false,
    hidden: false,
    locked: false,
  });
  /**
   * The detailed counterpart of `card`, with the same number, balance and limit but another id and
   * an active status. Dates are plain year-month-day strings, fixed so that the example looks the
   * same on any day.
   */
  protected readonly cardDetail = new CardDetail({
    id: 19,
    type: CardDetailEnums.Type.CREDIT,
    cardLevelType: CardDetailEnums.CardLevelType.PRIMARY,
    primary: true,
    nickName: 'Credit Card',
    statusDescription: 'ACTIVE',
    statusCode: '50',
    number,
    cardTypeId: number.slice(0, 6),
    cardType: 'MasterCard Titanium',
    balance: sar(35.93),
    cardBalance: sar(35.93),
    cardLimit: sar(400),
    cardTotalLimit: sar(400),
    availableCredit: sar(400),
    availableCashAdvance: sar(400),
    authorizedTransactions: sar(400),
    minimumDue: sar(400),
    statementBalance: sar(400),
    dueDate: '2020-09-12',
    paymentDate: '2020-08-20',
    lastStatementDate: '2021-03-15',
    paymentMethod: 'M',
    holderName: 'Sample Person',
    mobileNumber1: '500000000',
    sadadRefNumber: '1234567890',
  });
  /**
   * Blocked through `status`, while `locked` stays false, so the two can be told apart. The shared
   * card number goes into `accountNumber` here.
   */
  protected readonly data = new DebitCard({
    id: 19,
    type: DebitCardEnums.Type.DEBIT,
    status: 'TEMP_BLOCK_BY_BANK',
    statusDesc: 'Temporary block by Bank',
    accountNumber: number,
    nameOnCard: 'SAMPLE PERSON',
    posTransactionLimit: sar(400),
    ecommerceLimit: sar(0),
    ecommerceStatus: true,
    offlineLimitsFlag: false,
    locked: false,
    expiryDate: '2023-02-28',
  });
  /**
   * `iban` and `formatedIban` hold the same text, already spaced in groups of four.
   */
  protected readonly account = new Account({
    id: 0,
    status: AccountEnums.Status.ACTIVE,
    statusDescription: 'Active',
    nickName: 'Sample',
    iban: 'SA00 1234 1234 1234 1234 1234',
    formatedIban: 'SA00 1234 1234 1234 1234 1234',
    number: '12345678901234',
    balance: sar(4385897.23),
    overdraft: sar(4385897.23),
    currency: { currency: 'SAR', decimals: 2 },
    allowtransaction: true,
    primary: false,
    hidden: false,
    locked: false,
  });
  /** The tile's checkbox writes into its record, so it needs one. */
  protected readonly device = new DeviceRest({});
  /**
   * One entry with an empty `aliases` list, which shows the element for an account that has no
   * alias.
   */
  protected readonly elementsExample: readonly IpsProxyAccountEntry[] = [
    { accountDetails: new IPSProxyAccount({ shortName: 'Short name', iban: 'SA00 XXXX XXXX 1234' }), aliases: [] },
  ];

  /**
   * `console.debug` output is hidden in some browsers until the verbose log level is turned on.
   */
  protected clickToConsole(): void {
    console.debug('Event emited ☕ ');
  }

  protected onElementClicked(element: IpsProxyAccountEntry): void {
    console.debug('IPS account clicked:', element);
  }

  protected onDeleteClicked(element: IpsProxyAccountEntry): void {
    console.debug('IPS account to be deleted:', element);
  }
}
