/*
 * Draws the page's header from three inputs: title, logo and type. The type decides the CSS class
 * of the bar and whether the template treats its contents as black. The component doesn't read
 * `ZuiHeaderService` itself, so its values have to be passed in.
 */
import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { ZuiDisableSlideInAnimation } from '@framework/flows/route-transitions';
import { classFor } from '../core/class-names';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiHeaderType } from './header-type';

/**
 * `Default` has no entry, as it needs no modifier class.
 */
const CLASSES = {
  [ZuiHeaderType.White]: 'zui-header--white',
  [ZuiHeaderType.Transparent]: 'zui-header--transparent',
  [ZuiHeaderType.Secondary]: 'zui-header--secondary',
};

/** The bar at the top of the page. Screens put their actions into it with the action components beside it. */
@Component({
  selector: 'zui-mobile-header',
  imports: [ZuiDisableSlideInAnimation, ZuiIconComponent],
  templateUrl: './mobile-header.html',
  styleUrl: './mobile-header.css',
  encapsulation: ViewEncapsulation.None,
  host: { '[attr.title]': 'null' },
})
export class ZuiMobileHeaderComponent {
  readonly title = input<string | null>();
  readonly logo = input<string | null>();
  readonly type = input<ZuiHeaderType | null>();

  protected readonly typeClass = computed(() => classFor(CLASSES, this.type()));
  /**
   * `Secondary` isn't among these, although it is transparent too.
   */
  protected readonly isBlack = computed(() => this.type() === ZuiHeaderType.White || this.type() === ZuiHeaderType.Transparent);
}
