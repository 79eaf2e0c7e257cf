import { Component, effect, input, output } from '@angular/core';
import { type DeviceRest } from '@domains/settings/models/cnc';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';

/** A phone, and what the screen makes of it. */
export type PushDevice = DeviceRest & { checked?: boolean; disabled?: boolean };

/** A phone that gets the bank's messages. */
@Component({
  selector: 'ravo-push-device-card',
  imports: [BoxComponent, TranslatePipe, ZuiCheckboxFieldComponent, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  templateUrl: './push-device-card.html',
  styleUrl: './push-device-card.css',
})
export class PushDeviceCardComponent {
  readonly data = input<PushDevice | null>();
  readonly margin = input<ReturnType<BoxComponent['margin']>>('none');

  readonly delete = output<string | undefined>();
  readonly cardChecked = output<{ readonly status: boolean; readonly pushId: string | undefined }>();

  protected readonly tick = new ZuiCheckboxModel();

  constructor() {
    effect(() => {
      const { deviceType, deviceVersion, checked, disabled } = this.data() ?? {};
      this.tick.label = [deviceType, deviceVersion].filter(Boolean).join(' ') || '–';
      this.tick.value = checked;
      this.tick.disabled = !!disabled;
    });
  }

  protected since(): string {
    return formatDate(this.data()?.activeSince, DATE_FORMAT);
  }

  protected changed(): void {
    const device = this.data();
    if (!device) return;
    device.checked = this.tick.value;
    this.cardChecked.emit({ status: this.tick.value, pushId: device.deviceUniqueId });
  }
}
