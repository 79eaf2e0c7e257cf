import { booleanAttribute, Component, input } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { BoxComponent } from './box/box';

/** A box that shows one record, and may be pressed as a whole: the parent listens to its clicks. */
@Component({
  selector: 'ravo-tile',
  imports: [BoxComponent, ZuiIconComponent, ZuiPressDirective],
  template: `
    <ravo-box [type]="type()" [padding]="padding()" [margin]="margin()" [zuiPress]="isPressable() && !label()">
      @if (isPressable() && label()) {
        <button type="button" [attr.aria-label]="label()"></button>
      }
      <div class="row">
        <div class="content"><ng-content /></div>
        @if (hasArrow()) {
          <zui-icon icon="chevronRight" />
        }
      </div>
    </ravo-box>
  `,
  styleUrl: './tile.css',
})
export class TileComponent {
  readonly type = input<ReturnType<BoxComponent['type']>>('card');
  readonly padding = input<ReturnType<BoxComponent['padding']>>('default');
  readonly margin = input<ReturnType<BoxComponent['margin']>>('default');
  readonly isPressable = input(false, { transform: booleanAttribute });
  /** Names the press where the tile holds something else to press: a button can't hold another one, so it lies below. */
  readonly label = input<string | null>();
  readonly hasArrow = input(false, { transform: booleanAttribute });
}
