import { Component, computed, input } from '@angular/core';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericItemComponent } from '@shared/display/generic-item';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { accountNumberOf } from '@shared/sendora/recipient';
import { dashed, fullName } from '@shared/text/joined';

/** Somebody abroad, and how money reaches them. */
@Component({
  selector: 'ravo-recipient-card',
  imports: [GenericItemComponent, TileComponent, ValueComponent, ZuiTextComponent],
  template: `
    <ravo-tile isPressable>
      <ravo-generic-item>
        <zui-text slot="main-content" type="line" fontSize="m" weight="bold">{{ name() }}</zui-text>
        <zui-text slot="secondary-content" type="line" fontSize="xs" color="secondary">{{ beneficiary().deliveryDetail0 }}</zui-text>
        <zui-text slot="tertiary-content" type="line" fontSize="xs" color="secondary">{{ delivery() }}</zui-text>
        @if (accountNumber(); as number) {
          <zui-text slot="quaternary-content" fontSize="xs" color="secondary"><ravo-value [text]="number" /></zui-text>
        }
        <zui-text slot="right-content" type="line" fontSize="m" color="quaternary">{{ beneficiary().deliveryCurrencyCode }}</zui-text>
      </ravo-generic-item>
    </ravo-tile>
  `,
  styles: ':host { display: block; }',
})
export class RecipientCardComponent {
  readonly beneficiary = input.required<SendoraBeneficiary>();

  protected readonly name = computed(() => {
    const { firstName, middleName, lastName } = this.beneficiary();
    return fullName(firstName, middleName, lastName);
  });
  protected readonly delivery = computed(() => dashed(this.beneficiary().deliveryType, this.beneficiary().countryName));
  protected readonly accountNumber = computed(() => accountNumberOf(this.beneficiary()));
}
