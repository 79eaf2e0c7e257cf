/*
 * Shows the text component one property at a time: type, size, colour, font and alignment each get
 * a loop over a list of values. Most samples print the value next to the text, so a line can be
 * matched to its setting.
 */
import { Component } from '@angular/core';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * Long in both languages, since alignment, and justifying above all, shows only once a text wraps.
 */
const sentence =
  'Your receipt is ready. You can download or share it below.|إيصالك جاهز، ويمكنك تنزيله أو مشاركته من الأسفل في أي وقت تشاء دون الحاجة لزيارة الفرع.';

@Component({
  imports: [SayPipe, ZuiTextComponent],
  template: `
    <h2 class="p-title">Types</h2>
    @for (type of types; track type) {
      <div>
        <zui-text [type]="type">{{ 'Recent transfers|آخر التحويلات' | say }} · {{ type }}</zui-text>
      </div>
    }
    <h2 class="p-title">Sizes</h2>
    @for (size of sizes; track size) {
      <zui-text [fontSize]="size">{{ 'Balance|الرصيد' | say }} 24,350.75 · {{ size }}</zui-text>
    }
    <h2 class="p-title">Colours</h2>
    @for (color of colors; track color) {
      <zui-text [color]="color" [style.background]="color === 'senary' ? 'var(--zui-brand-color-primary)' : ''">
        {{ 'Available balance|الرصيد المتاح' | say }} · {{ color }}
      </zui-text>
    }
    <h2 class="p-title">Cuts, weights, cases</h2>
    @for (font of fonts; track font) {
      <zui-text [fontType]="font">{{ 'Current account|الحساب الجاري' | say }} · {{ font }}</zui-text>
    }
    <zui-text weight="bold">{{ 'Current account|الحساب الجاري' | say }} · bold</zui-text>
    <zui-text [style]="'italic'" transform="uppercase" letterSpacing="letterspacing-s">Current account · italic, uppercase</zui-text>
    <h2 class="p-title">Alignment</h2>
    @for (align of alignments; track align) {
      <zui-text [align]="align">{{ sentence | say }}</zui-text>
    }
  `,
})
export class TextSamples {
  /**
   * Copied into a field because a template sees the members of its class, not the constants of the
   * module.
   */
  protected readonly sentence = sentence;
  protected readonly types = ['paragraph', 'line', 'link', 'label', 'h1', 'h2', 'h3', 'h4'];
  protected readonly sizes = ['xxxs', 'xxs', 'xs', 's', 'm', 'l', 'xl', 'xxl', 'xxxl'];
  /**
   * The template puts the primary colour behind "senary" alone; the others get an empty
   * background, which sets none.
   */
  protected readonly colors = ['primary', 'secondary', 'terciary', 'quaternary', 'quinary', 'senary'];
  protected readonly fonts = ['primary-regular', 'primary-medium', 'primary-bold', 'secondary-regular'];
  protected readonly alignments = ['left', 'center', 'right', 'justify'];
}
