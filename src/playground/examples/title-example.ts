/*
 * Shows the title component once for each spacing variant, then two titles made directly with
 * zui-text for comparison. The variants come from a list, and the template applies the classes of
 * each entry to the title.
 */
import { Component } from '@angular/core';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TitleComponent } from '@shared/display/title';

@Component({
  selector: 'ravo-app-title-example-view',
  imports: [TitleComponent, ZuiTextComponent],
  template: `
    <h2 class="p-title">Titles</h2>
    <p class="p-tag">ravo-title</p>
    @for (title of titles; track title.state) {
      <p class="p-state">{{ title.state }}</p>
      <ravo-title [class]="title.style">
        Title Lorem Ipsum
        @if (title.state === 'Asterisk') {
          <span class="red-color">*</span>
        }
      </ravo-title>
    }
    <h2 class="p-title">Title with zui-text</h2>
    <p class="p-tag">(TODO componentized in ravo-title)</p>
    <p class="p-state">zui-text XXL</p>
    <zui-text color="terciary" fontSize="xxl">Title Lorem Ipsum</zui-text>
    <p class="p-state">zui-text XXL Bold</p>
    <zui-text color="terciary" fontType="primary-bold" fontSize="xxl" space="after">Title Lorem Ipsum</zui-text>
  `,
})
export class TitleExampleComponent {
  /**
   * The state is the caption and the track key, so it must be unique. The style may hold several
   * classes parted by spaces, as in the combined margin entry. The template compares the state
   * with 'Asterisk' to add the red star, so renaming that entry here alone would lose the star.
   */
  protected readonly titles = [
    { state: 'Default', style: '' },
    { state: 'Margin Top', style: 'margin-top-title' },
    { state: 'Margin Bottom', style: 'margin-bottom-title-1' },
    { state: 'Margin Bottom 05', style: 'margin-bottom-title-05' },
    { state: 'Margin Top No Bottom', style: 'margin-top-title-no-bottom' },
    { state: 'Margin Top + Margin Bottom', style: 'margin-top-title margin-bottom-title-05' },
    { state: 'Asterisk', style: '' },
  ];
}
