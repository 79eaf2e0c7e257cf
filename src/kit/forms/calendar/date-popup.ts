/*
 * Puts the calendar into an overlay and closes that overlay once the calendar reports a finished
 * choice. The pressed day goes straight from the calendar into the shared model, so nothing is
 * handed back on closing.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { ZuiOverlay } from '@kit/foundation/overlay/overlay';
import { ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiCalendarComponent } from './calendar';
import { type DateModel } from './cells';

/** The calendar that opens at a date field where there is a keyboard. */
@Component({
  selector: 'zui-desktop-datepicker-modal',
  imports: [ZuiCalendarComponent],
  template: '<zui-calendar [model]="model()" (onClose)="overlay.close()" />',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-desktop-datepicker-modal', '[class.zui-desktop-datepicker-modal--twofold]': 'isRange()' },
})
export class ZuiDesktopDatepickerModalComponent {
  readonly model = input.required<DateModel>();
  /**
   * The class `--twofold` depends on the kind of model, not on its value.
   */
  protected readonly isRange = computed(() => this.model() instanceof ZuiDatepickerRangeModel);
  protected readonly overlay = inject(ZuiOverlay);
}
