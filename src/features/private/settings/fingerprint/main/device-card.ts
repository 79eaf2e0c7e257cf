/*
 * Shows one registered phone inside a removable frame and passes the wish to remove it to the
 * parent, which sends the request. An id of 3 with model 'A1' reads '3: A1', and a missing model
 * leaves just '3: '.
 */
import { Component, input, output } from '@angular/core';
import { type RegisteredFingerPrint } from '@domains/identity/models/finger';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ValueComponent } from '@shared/display/value';
import { RemovableComponent } from '@shared/settings/removable';

/** A phone that signs in by fingerprint. */
@Component({
  selector: 'ravo-fingerprint-device-card',
  imports: [RemovableComponent, ValueComponent, ZuiTextComponent],
  template: `
    <ravo-removable [name]="device().model" (remove)="remove.emit()">
      <zui-text weight="bold"><ravo-value [text]="device().id + ': ' + (device().model ?? '')" /></zui-text>
      <zui-text fontSize="xs" color="secondary">{{ device().deviceType }}</zui-text>
    </ravo-removable>
  `,
  styles: ':host { display: block; }',
})
export class FingerprintDeviceCardComponent {
  readonly device = input.required<RegisteredFingerPrint>();
  /**
   * Carries no value, so the parent has to know which device the card stands for.
   */
  readonly remove = output();
}
