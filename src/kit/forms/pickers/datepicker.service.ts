import { createGlobalPositionStrategy } from '@angular/cdk/overlay';
import { type ComponentType } from '@angular/cdk/portal';
import { inject, Injectable, Injector } from '@angular/core';
import { type ZuiOverlay, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { type ZuiDatepickerModel, type ZuiDatepickerRangeModel } from '../dates/date-models';
import { type ZuiMonthpickerModel } from '../dates/month-model';
import { type ZuiTimepickerModel } from '../dates/time-model';
import { ZuiIosDatepickerModalComponent } from './date-sheet';
import { ZuiMonthpickerIosModalComponent } from './month-sheet';
import { ZuiTimepickerModalComponent } from './time-sheet';

/** Opens the pickers of dates, months and times. They close at the end of any navigation. */
@Injectable({ providedIn: 'root' })
export class ZuiDatepickerService {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #injector = inject(Injector);

  showIosDatepicker(model: ZuiDatepickerModel | ZuiDatepickerRangeModel, selectingDateTo = false): ZuiOverlay {
    return this.#showSheet(ZuiIosDatepickerModalComponent, 'zui-ios-backdrop-datepicker', { model, selectingDateTo });
  }

  showIosCalendar(model: ZuiMonthpickerModel): ZuiOverlay {
    return this.#showSheet(ZuiMonthpickerIosModalComponent, 'zui-monthpicker-ios-backdrop', { model });
  }

  showIosTimepicker(model: ZuiTimepickerModel): ZuiOverlay {
    return this.#showSheet(ZuiTimepickerModalComponent, 'zui-backdrop-timepicker', { model });
  }

  /** Wheels at the bottom of the screen. */
  #showSheet(picker: ComponentType<unknown>, backdropClass: string, inputs: Readonly<Record<string, unknown>>): ZuiOverlay {
    const overlay = this.#overlays.create({
      width: '100%',
      positionStrategy: createGlobalPositionStrategy(this.#injector).bottom('0'),
      hasBackdrop: true,
      backdropClass,
      isDialog: true,
      closeOnNavigation: true,
    });
    const component = overlay.attach(picker);
    for (const [name, value] of Object.entries(inputs)) component.setInput(name, value);
    return overlay;
  }
}
