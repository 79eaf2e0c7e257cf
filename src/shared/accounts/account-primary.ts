import { Component, input, output } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { AboutPipe } from '@shared/text/about';
import { TitleCasePipe } from '@shared/text/title-case';

/** An account that can be chosen, and made the customer's main one. */
@Component({
  selector: 'ravo-account-primary',
  imports: [
    AboutPipe,
    AmountItemComponent,
    TileComponent,
    TitleCasePipe,
    TranslatePipe,
    ValueComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  template: `
    @let shown = account();
    @let name = shown?.nickName || shown?.number;
    <ravo-tile isPressable [margin]="margin()" [padding]="padding()" [label]="name" (click)="actionEvent.emit()">
      <div class="row">
        <div>
          <zui-text type="line" weight="bold">{{ shown?.nickName }}</zui-text>
          @if (shown?.statusDescription; as status) {
            &ngsp;<zui-text type="line" fontSize="xs" color="secondary">({{ status | titlecase }})</zui-text>
          }
        </div>
        @if (shown?.primary) {
          <zui-text type="line" fontSize="s" color="terciary">{{ 'components.account_primary.main_account' | translate }}</zui-text>
        } @else {
          <zui-text
            type="link"
            fontSize="s"
            color="terciary"
            zuiPress
            [attr.aria-label]="'components.account_primary.make_it_main' | translate | about: name"
            (click)="$event.stopPropagation(); shown && makeAccountMain.emit(shown)"
          >
            {{ 'components.account_primary.make_it_main' | translate }}
          </zui-text>
        }
      </div>
      <div class="row">
        <zui-text type="line" fontSize="xs" color="secondary"><ravo-value [text]="shown?.formatedIban || shown?.number" /></zui-text>
        <ravo-amount-item weight="bold" [amount]="shown?.balance" />
      </div>
    </ravo-tile>
  `,
  styles: `
    :host {
      display: block;
    }
    .row {
      display: flex;
      flex-wrap: wrap;
      align-items: baseline;
      justify-content: space-between;
      gap: var(--zui-space-1) var(--zui-space-3);
    }
    .row > :last-child {
      margin-inline-start: auto;
    }
  `,
})
export class AccountPrimaryComponent {
  readonly account = input<Account | null>();
  readonly padding = input<ReturnType<TileComponent['padding']>>('default');
  readonly margin = input<ReturnType<TileComponent['margin']>>('default');
  readonly actionEvent = output();
  readonly makeAccountMain = output<Account>();
}
