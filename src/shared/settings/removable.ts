import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { BoxComponent } from '@shared/display/box/box';
import { AboutPipe } from '@shared/text/about';

/** A card with a bin at its end. The bin stands beside the content, so that content may be a button of its own. */
@Component({
  selector: 'ravo-removable',
  imports: [AboutPipe, BoxComponent, TranslatePipe, ZuiIconComponent, ZuiPressDirective],
  template: `
    <ravo-box type="card">
      <div class="row">
        <div class="content"><ng-content /></div>
        <zui-icon icon="trash" zuiPress [attr.aria-label]="'common.delete' | translate | about: name()" (click)="remove.emit()" />
      </div>
    </ravo-box>
  `,
  styleUrl: './removable.css',
})
export class RemovableComponent {
  /** Tells a screen reader what the bin removes. */
  readonly name = input.required<string | undefined>();
  readonly remove = output();
}
