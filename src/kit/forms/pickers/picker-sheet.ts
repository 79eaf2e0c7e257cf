import {
  afterNextRender,
  computed,
  Directive,
  type ElementRef,
  inject,
  Injector,
  signal,
  type Signal,
  viewChild,
  type WritableSignal,
} from '@angular/core';
import { motionEnd } from '@kit/foundation/core/motion';
import { ZuiOverlay } from '@kit/foundation/overlay/overlay';
import { ZuiRadioToggleFieldComponent } from '../choice/radio-toggle-field';
import { type ZuiFieldModel } from '../model/field-model';
import { type ZuiSelectModel } from '../model/select-model';
import { ZuiIosSelectorComponent, type ZuiIosSelectorItem } from '../wheel/wheel';

export interface ZuiPickerWheel {
  /** What it chooses. */
  readonly label: string;
  readonly items: readonly ZuiIosSelectorItem[];
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  readonly value: WritableSignal<any>;
  readonly isFlat?: boolean;
}

export const pickerSheetParts = [ZuiIosSelectorComponent, ZuiRadioToggleFieldComponent];

/**
 * A sheet with wheels: Cancel, Done and how it slides. A picker is a component with the template of this folder that
 * describes its wheels and what Done does.
 */
@Directive({ host: { class: 'zui-component zui-picker' } })
export abstract class ZuiPickerModalBase {
  readonly #overlay = inject(ZuiOverlay);
  readonly #injector = inject(Injector);
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');

  /** The prefix of its class names. */
  protected abstract readonly block: string;
  abstract readonly model: Signal<ZuiFieldModel>;
  protected abstract readonly wheels: Signal<readonly ZuiPickerWheel[]>;
  /** Whether what the wheels show may be chosen. */
  protected abstract readonly isAllowed: Signal<boolean>;
  protected abstract readonly labels: { readonly done: string; readonly cancel: string };
  /** Stands above the bar. */
  protected readonly title: Signal<string | undefined> = signal(undefined);
  /** Switches between calendars. */
  protected readonly calendars: Signal<ZuiSelectModel | undefined> = signal(undefined);

  protected readonly titleId = this.#overlay.titleId;
  protected readonly isShown = signal(false);
  readonly #turning = signal<ReadonlySet<string>>(new Set());
  protected readonly allowDone = computed(() => this.isAllowed() && this.isShown() && !this.#turning().size);

  constructor() {
    this.#overlay.dismiss = () => this.close();
    afterNextRender(() => {
      // Only what the browser has placed below the screen can slide in from there.
      this.content().nativeElement.getBoundingClientRect();
      this.isShown.set(true);
    });
  }

  protected abstract done(): void;

  protected turns(wheel: string, isTurning: boolean): void {
    this.#turning.update((turning) => new Set([...turning].filter((other) => other !== wheel).concat(isTurning ? wheel : [])));
  }

  /** What the field holds stays. */
  protected async close(): Promise<void> {
    this.model().showErrorsInView();
    this.#overlay.overlayRef.detachBackdrop();
    await this.slideOut();
    this.#overlay.close();
  }

  protected async slideOut(): Promise<void> {
    this.isShown.set(false);
    await new Promise<void>((resolve) => afterNextRender(() => resolve(), { injector: this.#injector }));
    await motionEnd(this.content().nativeElement);
  }

  protected classes(element: string): string {
    return `zui-picker__${element} ${this.block}__${element}`;
  }
}
