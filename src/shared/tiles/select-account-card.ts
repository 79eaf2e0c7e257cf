import { booleanAttribute, Component, input, output } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { GenericItemComponent } from '@shared/display/generic-item';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { TitleCasePipe } from '@shared/text/title-case';
import { Subject } from 'rxjs';

/** An account with its balance, and below it what the screen puts inside. */
@Component({
  selector: 'ravo-select-account-card',
  imports: [
    AmountItemComponent,
    GenericItemComponent,
    TileComponent,
    TitleCasePipe,
    TranslatePipe,
    ValueComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  template: `
    <ravo-tile
      [type]="boxType()"
      [margin]="boxSpace()"
      [padding]="padding()"
      [hasArrow]="icon()"
      [isPressable]="action$.observed"
      [label]="isLinkable() ? (label() ?? account()?.iban) : null"
      (click)="action$.next()"
    >
      <ravo-generic-item>
        <div slot="main-content">
          @if (isLinkable() && account()) {
            <zui-text type="link" weight="bold" zuiPress (click)="$event.stopPropagation(); editName.emit()">{{
              account()?.nickName || ('private.accounts.account_transaction_history.edit_account' | translate)
            }}</zui-text>
          } @else {
            <zui-text type="line" weight="bold">{{ account() ? account()?.nickName : label() }}</zui-text>
          }
          @if (showStatus() && account()?.statusDescription; as status) {
            &ngsp;<zui-text type="line" fontSize="xs" color="secondary">({{ status | titlecase }})</zui-text>
          }
        </div>
        <ravo-amount-item slot="right-content" [amount]="account()?.balance" />
      </ravo-generic-item>
      @if (account()?.iban; as iban) {
        <zui-text class="iban" fontSize="xs" color="secondary"><ravo-value [text]="iban" /></zui-text>
      }
      <ng-content />
    </ravo-tile>
  `,
  styles: `
    :host {
      display: block;
    }

    /* On a line of its own: beside it, a large balance has no room. */
    .iban {
      margin-block-start: calc(-1 * var(--zui-space-1));
    }
  `,
})
export class SelectAccountCardComponent {
  readonly account = input<Account | null>();
  readonly icon = input(false, { transform: booleanAttribute });
  readonly showStatus = input(true);
  /** The name is a link of its own. */
  readonly isLinkable = input(false, { transform: booleanAttribute });
  /** What a tap beside that link does. It stands in the tile as long as there is no account. */
  readonly label = input<string | null>();
  readonly boxType = input<ReturnType<TileComponent['type']>>('card');
  readonly boxSpace = input<ReturnType<TileComponent['margin']>>('default');
  readonly padding = input<ReturnType<TileComponent['padding']>>('default');

  protected readonly action$ = new Subject<void>();
  readonly actionEvent = outputFromObservable(this.action$);
  readonly editName = output();
}
