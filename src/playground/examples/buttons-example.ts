/*
 * Draws a gallery of buttons from a table, then a fixed block of icons with text. The template
 * walks `sections`, then the samples of each section, and picks one of two button forms by whether
 * the sample has a left icon. Optional class names on a section or a sample wrap the buttons in
 * the styles of a certain screen. To show another button, add a row to the table; the template
 * stays as it is.
 */
import { Component } from '@angular/core';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';

interface Sample {
  readonly state: string;
  readonly style: string;
  readonly disabled?: true;
  readonly leftIcon?: string;
  readonly tags?: readonly string[];
  /** The screen whose style the button takes. */
  readonly scope?: string;
}
interface Section {
  readonly title: string;
  readonly scope?: string;
  readonly samples: readonly Sample[];
}

/**
 * Puts the Default and Disabled samples first and any extra ones after them. The 'Primary' call,
 * with one extra, thus gives three samples: Default, Disabled, With icon. Extras need a different
 * `state`, because the template tracks samples by it.
 */
const inEachState = (title: string, style: string, ...more: Sample[]): Section => ({
  title,
  samples: [{ state: 'Default', style }, { state: 'Disabled', style, disabled: true }, ...more],
});

/**
 * Titles serve as track keys, so they must differ. A `scope` may hold several class names parted
 * by spaces, as in 'auth-terms-view p-no-position', since it is bound to `[class]`.
 */
const sections: readonly Section[] = [
  inEachState('Primary', 'primary', { state: 'With icon', style: 'primary', leftIcon: 'plus' }),
  inEachState('Secondary', 'secondary'),
  inEachState('Tertiary', 'tertiary'),
  {
    title: 'Public',
    scope: 'zui-shell-container--public',
    samples: [
      { state: 'Primary', style: 'primary' },
      { state: 'Secondary', style: 'secondary' },
      { state: 'Primary Disabled', style: 'primary', disabled: true },
      { state: 'Secondary Disabled', style: 'secondary', disabled: true },
    ],
  },
  {
    title: 'View specific buttons',
    samples: [
      {
        state: 'Primary',
        style: 'secondary',
        tags: [
          'accounts-account-transaction-history-update-nickname-view',
          'accounts-new-account-transaction-history-update-nickname-view',
        ],
        scope: 'accounts-new-account-transaction-history-update-nickname-view',
      },
      { state: 'Secondary', style: 'secondary', tags: ['auth-terms-view'], scope: 'auth-terms-view p-no-position' },
    ],
  },
];

@Component({
  selector: 'ravo-app-buttons-example',
  imports: [ZuiButtonComponent, ZuiIconComponent, ZuiTextComponent],
  template: `
    @for (section of sections; track section.title) {
      <h2 class="p-title">{{ section.title }}</h2>
      <div [class]="section.scope">
        @for (sample of section.samples; track sample.state) {
          <p class="p-state">{{ sample.state }}</p>
          @for (tag of sample.tags; track tag) {
            <p class="p-tag">{{ tag }}</p>
          }
          <div [class]="sample.scope">
            @if (sample.leftIcon) {
              <zui-button type="full" [typeStyle]="sample.style" [leftIcon]="sample.leftIcon">Lorem Ipsum</zui-button>
            } @else {
              <zui-button type="full" text="Lorem Ipsum" [typeStyle]="sample.style" [disabled]="sample.disabled" />
            }
          </div>
        }
      </div>
    }
    <h2 class="p-title">Icon + text</h2>
    <div class="accounts-debit-card-details-view">
      <div class="card-stop">
        <div class="card-stop__nav">
          @for (link of links; track link.icon) {
            <div class="card-stop__icon-holder">
              <zui-icon [icon]="link.icon" />
              <zui-text type="line" weight="normal" space="both">{{ link.text }}</zui-text>
            </div>
          }
        </div>
      </div>
    </div>
  `,
})
export class ButtonsExampleComponent {
  protected readonly sections = sections;
  protected readonly links = [
    { icon: 'cardDeactivate', text: 'Stop/Re-issue' },
    { icon: 'cards2', text: 'Details' },
  ];
}
