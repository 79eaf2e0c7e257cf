/*
 * Gives an external template one fixed amount to show.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { BoxComponent } from '@shared/display/box/box';
import { GenericItemComponent } from '@shared/display/generic-item';
import { sar } from './samples';

@Component({
  selector: 'ravo-app-card-example-view',
  imports: [AmountItemComponent, BoxComponent, GenericItemComponent, NgTemplateOutlet, ZuiIconComponent, ZuiTextComponent],
  templateUrl: './card-example.html',
})
export class CardExampleComponent {
  /**
   * Made once for each component instance. It is `protected` because the template reads it while
   * other classes have no need to; a `private` field would be out of the template's reach.
   */
  protected readonly amount = sar(35.93);
}
