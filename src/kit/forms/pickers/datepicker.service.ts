/*
 * Puts a picker component into an overlay and hands it the model of the field that asks. The
 * public methods differ in the component they choose and in its place: a sheet at the bottom edge,
 * a picker over the whole screen, or a popup at a field. All of them end in `#open`, which guards
 * the single overlay that the service remembers. The model travels as a component input, so the
 * month and time sheets write the choice straight into it and the caller gets no result but the
 * overlay.
 */
import { createGlobalPositionStrategy } from '@angular/cdk/overlay';
import { type ComponentType } from '@angular/cdk/portal';
import { inject, Injectable, Injector } from '@angular/core';
import { type ZuiOverlay, type ZuiOverlayOptions, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { type ZuiDatepickerModel, type ZuiDatepickerRangeModel } from '../dates/date-models';
import { type ZuiMonthpickerModel } from '../dates/month-model';
import { type ZuiTimepickerModel } from '../dates/time-model';
import { ZuiIosDatepickerModalComponent } from './date-sheet';
import { ZuiMonthpickerIosModalComponent } from './month-sheet';
import { ZuiTimepickerModalComponent } from './time-sheet';

type DateModel = ZuiDatepickerModel | ZuiDatepickerRangeModel;

/**
 * Opens the pickers of dates, months and times, one at a time: a second tap opens no other. They close at the end of any
 * navigation. Calendars are loaded when the first one opens.
 */
@Injectable({ providedIn: 'root' })
export class ZuiDatepickerService {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #injector = inject(Injector);
  /**
   * Stays set after the overlay has closed. Whether it still counts is asked of `isVisible()`, so
   * nothing has to reset it.
   */
  #current?: ZuiOverlay;

  // Wheels at the bottom of the screen.

  showIosDatepicker(model: DateModel, selectingDateTo = false): ZuiOverlay {
    return this.#openSheet(ZuiIosDatepickerModalComponent, 'zui-ios-backdrop-datepicker', { model, selectingDateTo });
  }

  showIosCalendar(model: ZuiMonthpickerModel): ZuiOverlay {
    return this.#openSheet(ZuiMonthpickerIosModalComponent, 'zui-monthpicker-ios-backdrop', { model });
  }

  showIosTimepicker(model: ZuiTimepickerModel): ZuiOverlay {
    return this.#openSheet(ZuiTimepickerModalComponent, 'zui-backdrop-timepicker', { model });
  }

  /** Months over the whole screen, or a picker of the screen's own. */
  async show(model: DateModel, modal?: ComponentType<unknown> | null): Promise<ZuiOverlay> {
    // The import runs only without a picker of the screen's own, since `??` skips its right side
    // otherwise.
    const picker = modal ?? (await import('../calendar/scrolling-picker')).ZuiDatepickerModalComponent;
    const options = { width: '100%', height: '100%', hasBackdrop: true, backdropClass: 'zui-backdrop-datepicker', isDialog: true };
    return this.#open(picker, options, { model });
  }

  /** A calendar at the field, in which the customer may go on typing. */
  async showDesktopDatepicker(model: DateModel, anchor: Element): Promise<ZuiOverlay> {
    const { ZuiDesktopDatepickerModalComponent } = await import('../calendar/date-popup');
    return this.#openAt(anchor, ZuiDesktopDatepickerModalComponent, { model });
  }

  async showCalendar(model: ZuiMonthpickerModel, anchor: Element): Promise<ZuiOverlay> {
    const { ZuiMonthpickerModalComponent } = await import('../calendar/month-popup');
    // Differs from the calendar for days in the last argument: a month field is a button without
    // typing, so its popup opens as a dialog.
    return this.#openAt(anchor, ZuiMonthpickerModalComponent, { model }, true);
  }

  #openSheet(picker: ComponentType<unknown>, backdropClass: string, inputs: Readonly<Record<string, unknown>>): ZuiOverlay {
    const positionStrategy = createGlobalPositionStrategy(this.#injector).bottom('0');
    return this.#open(picker, { width: '100%', positionStrategy, hasBackdrop: true, backdropClass, isDialog: true }, inputs);
  }

  #openAt(anchor: Element, picker: ComponentType<unknown>, inputs: Readonly<Record<string, unknown>>, isDialog = false): ZuiOverlay {
    const overlay = this.#open(picker, { anchor, isDialog }, inputs);
    // Dismissing closes the overlay directly. This is set after `#open` has attached the picker,
    // so it wins over a handler from the picker's constructor.
    overlay.dismiss = () => overlay.close();
    const closeUnlessOurs = (target: EventTarget | null) => {
      // A click on the field counts as outside the overlay, so the anchor has to be checked too.
      // `contains(null)` is false.
      const isOurs = [anchor, overlay.overlayRef.overlayElement].some((element) => element?.contains(target as Node));
      if (!isOurs) overlay.close();
    };
    // The anchor outlives the popup. Without the abort on closing, each opening would leave one
    // more listener on it.
    const left = new AbortController();
    // `focusout` bubbles, so the anchor hears it from the input within. `relatedTarget` is null
    // when the focus goes to nothing focusable; the anchor then stands in, and the popup stays
    // until a pointer event outside decides.
    anchor.addEventListener('focusout', (event) => closeUnlessOurs((event as FocusEvent).relatedTarget ?? anchor), { signal: left.signal });
    overlay.closed$.subscribe(() => left.abort());
    overlay.overlayRef.outsidePointerEvents().subscribe(({ target }) => closeUnlessOurs(target));
    return overlay;
  }

  #open(picker: ComponentType<unknown>, options: ZuiOverlayOptions, inputs: Readonly<Record<string, unknown>>): ZuiOverlay {
    // Checked here, after the imports of the async callers, so that two taps during one load both
    // meet it. The second caller gets the open overlay, and its own picker and inputs are dropped.
    if (this.#current?.isVisible()) return this.#current;
    // `closeOnNavigation` comes after the spread, so no caller can switch it off.
    const overlay = this.#overlays.create({ ...options, closeOnNavigation: true });
    this.#current = overlay;
    const component = overlay.attach(picker);
    // The names must match the picker's inputs. They are set only after the component is built, so
    // a picker must not read its required `model` in its constructor or directly in a field
    // initialiser.
    for (const [name, value] of Object.entries(inputs)) component.setInput(name, value);
    return overlay;
  }
}
