import { NgComponentOutlet } from '@angular/common';
import { Component, input, type Type } from '@angular/core';
import { ToggleContentPlaygroundComponent } from './toggle-content-playground';

export interface Panel {
  readonly title: string;
  readonly example: Type<unknown>;
  /** The elements or services to write. */
  readonly tag?: string;
  /** For layouts of whole pages. */
  readonly withFullScreen?: boolean;
}

/** Examples one below the other, each in a panel. */
@Component({
  selector: 'playground-panels',
  imports: [NgComponentOutlet, ToggleContentPlaygroundComponent],
  template: `
    @for (panel of panels(); track panel) {
      <ravo-toggle-content-playground [withFullScreen]="panel.withFullScreen">
        <span slot="title">{{ panel.title }}</span>
        <ng-template #toggleContent>
          @if (panel.tag) {
            <p class="p-tag">{{ panel.tag }}</p>
          }
          <ng-container [ngComponentOutlet]="panel.example" />
        </ng-template>
      </ravo-toggle-content-playground>
    }
  `,
})
export class PlaygroundPanelsComponent {
  readonly panels = input.required<readonly Panel[]>();
}
