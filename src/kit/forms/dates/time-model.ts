import { ZuiDescribedFieldModel } from '../model/field-model';
import { given, withOptions } from '../model/options';
import { type ZuiMeridiem, ZuiTime } from './time';

type Written = ZuiTime | string | null | undefined;
const readTime = (value: unknown) => (typeof value === 'string' && value ? ZuiTime.read(value) : (value as ZuiTime) || null);

export class ZuiTimepickerModel extends withOptions(ZuiDescribedFieldModel<ZuiTime | null>, {
  /** Only how the time is shown and chosen. */
  timeFormat: given<'12-hour' | '24-hour' | undefined>(),
  /** Steps of the wheel for minutes. */
  minutesInterval: (value?: unknown) => Number(value) || 1,
  allowTime: given<(time: ZuiTime) => boolean>(() => true),
}) {
  #meridiem?: ZuiMeridiem;

  override get value(): ZuiTime | null {
    return readTime(super.value);
  }
  /** Also takes the text of a time. */
  override set value(value: Written) {
    super.value = readTime(value);
  }

  override setValueNoEmit(value: Written): void {
    super.setValueNoEmit(readTime(value));
  }

  override clear(): void {
    this.value = null;
  }

  get is12Hour(): boolean {
    return this.timeFormat === '12-hour';
  }

  /** Of the present time; without one, the last that was written. Writing moves the time into that half of the day. */
  get meridiem(): ZuiMeridiem | undefined {
    return this.value?.meridiem ?? this.#meridiem;
  }
  set meridiem(meridiem: ZuiMeridiem | undefined) {
    this.#meridiem = meridiem;
    const { value } = this;
    if (value && meridiem && value.meridiem !== meridiem)
      this.value = new ZuiTime({ hour: (value.hour + 12) % 24, minutes: value.minutes });
    this.modelIsChanged();
  }
}
