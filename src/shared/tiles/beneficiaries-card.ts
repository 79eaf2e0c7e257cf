import { Component, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericItemComponent } from '@shared/display/generic-item';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { Subject } from 'rxjs';

/** Somebody who receives money: in this bank, in another one of the country, or abroad. */
@Component({
  selector: 'ravo-beneficiaries-card',
  imports: [GenericItemComponent, TileComponent, ValueComponent, ZuiTextComponent],
  template: `
    @let who = beneficiary();
    <ravo-tile [margin]="margin()" [padding]="padding()" [isPressable]="action$.observed" (click)="who && action$.next(who)">
      <ravo-generic-item>
        <zui-text slot="main-content" type="line" fontSize="m" weight="bold">{{ who?.nickName }}</zui-text>
        <zui-text slot="secondary-content" type="line" fontSize="xs" color="quaternary">{{ who?.name }}</zui-text>
        @if (type() !== 'kvb') {
          <zui-text slot="tertiary-content" type="line" fontSize="xs" color="quaternary">{{ who?.bankName }}</zui-text>
        }
        <zui-text slot="quaternary-content" fontSize="xs" color="secondary"
          ><ravo-value [text]="who?.account?.formatedIban || who?.account?.number"
        /></zui-text>
        @if (type() !== 'local') {
          <zui-text slot="right-content" type="line" fontSize="m" color="quaternary">{{ who?.currency?.currency }}</zui-text>
        }
      </ravo-generic-item>
    </ravo-tile>
  `,
  styles: ':host { display: block; }',
})
export class BeneficiariesCardComponent {
  readonly beneficiary = input<Beneficiary | null>();
  readonly type = input<'kvb' | 'local' | 'international' | null>();
  readonly margin = input<ReturnType<TileComponent['margin']>>('default');
  readonly padding = input<ReturnType<TileComponent['padding']>>('default');

  protected readonly action$ = new Subject<Beneficiary>();
  readonly actionEvent = outputFromObservable(this.action$);
}
