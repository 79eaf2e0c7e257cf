/*
 * Gathers the smaller parts of the kit on one page: links, avatars, separators, account cards,
 * action and form layouts, the grid and the loaders. The class is empty because nothing here has
 * state or handlers. The variants come from literal arrays in the template, so a new size or
 * position is added right in its loop. Texts with a bar between two languages go through the `say`
 * pipe; the others are shown as written. Styles below only set the samples apart and give them
 * room.
 */
import { Component } from '@angular/core';
import { ZuiAccountCardComponent } from '@kit/foundation/account-card/account-card';
import { ZuiActionLayoutComponent } from '@kit/foundation/action-layout/action-layout';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiContextualLinkComponent } from '@kit/foundation/contextual-link/contextual-link';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiColDirective } from '@kit/foundation/grid/col';
import { ZuiRowComponent } from '@kit/foundation/grid/grid';
import { ZuiLoaderFullComponent } from '@kit/foundation/loader/loader-full';
import { ZuiLoadingComponent } from '@kit/foundation/loading/loading';
import { ZuiSeparatorComponent } from '@kit/foundation/separator/separator';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * The loops over avatars and separators colour by `$even`, so positions 0, 2 and 4 are primary and
 * the rest secondary; inserting a size shifts the colours after it. The grid loop tracks `$index`
 * because 6 occurs twice and would be a duplicate key; its spans fill two rows, 4 + 8 and 6 + 6.
 * Light links get `on-accent`, which puts the primary colour behind them. `.loader-sample` is
 * positioned, so an absolutely placed loader stays within its 96 pixels. The card face is styled
 * here although the account card renders it, since a template keeps the style scope of the
 * component declaring it.
 */
@Component({
  imports: [
    SayPipe,
    ZuiAccountCardComponent,
    ZuiActionLayoutComponent,
    ZuiAvatarComponent,
    ZuiButtonComponent,
    ZuiColDirective,
    ZuiContextualLinkComponent,
    ZuiFormLayoutComponent,
    ZuiLoaderFullComponent,
    ZuiLoadingComponent,
    ZuiRowComponent,
    ZuiSeparatorComponent,
    ZuiTextComponent,
  ],
  template: `
    <h2 class="p-title">Contextual links</h2>
    @for (tonality of ['dark', 'light']; track tonality) {
      <p class="link-samples" [class.on-accent]="tonality === 'light'">
        @for (position of ['start', 'end', 'top', 'bottom']; track position) {
          <zui-contextual-link icon="home" [position]="position" [tonality]="tonality" [text]="'Home|الرئيسية' | say" />
        }
      </p>
    }
    <p class="link-samples">
      <zui-contextual-link icon="bell" type="quicklink" tonality="dark" text="3" />
      <zui-contextual-link icon="home" type="fill" [text]="'Home|الرئيسية' | say" />
      <zui-contextual-link icon="home" disabled tonality="dark" [text]="'Home|الرئيسية' | say" />
    </p>

    <h2 class="p-title">Avatars</h2>
    <p class="link-samples">
      @for (size of ['xxxs', 'xxs', 'xs', 's', 'default', 'm']; track size) {
        <zui-avatar initials="SA" [size]="size" [type]="$even ? 'primary' : 'secondary'" />
      }
    </p>

    <h2 class="p-title">Separators</h2>
    @for (size of ['default', '100', '200', '300']; track size) {
      <zui-separator [size]="size" [color]="$even ? 'primary' : 'secondary'" />
    }

    <h2 class="p-title">Account card</h2>
    @for (isDisabled of [false, true]; track isDisabled) {
      <zui-account-card backgroundImage="assets/images/card-example.jpg" size="l" [disabled]="isDisabled">
        <ng-template #frontAccountCardTemplate>
          <div class="card-face-sample">
            <zui-text color="senary">{{ 'Cashback card|بطاقة الاسترداد النقدي' | say }}</zui-text>
            <zui-text color="senary" fontSize="l"><span class="ltr">4111 •••• 1111</span></zui-text>
          </div>
        </ng-template>
      </zui-account-card>
    }

    <h2 class="p-title">Actions</h2>
    <zui-action-layout layoutStyle="noPadding">
      <ng-template #leftActionTemplate><zui-button type="flat" [text]="'Back|رجوع' | say" /></ng-template>
      <ng-template #rightActionTemplate><zui-button [text]="'Next|التالي' | say" /></ng-template>
    </zui-action-layout>
    <zui-action-layout>
      <ng-template #fullActionTemplate>
        <zui-button typeStyle="tertiary" [text]="'Cancel|إلغاء' | say" />
        <zui-button [text]="'Confirm|تأكيد' | say" />
      </ng-template>
    </zui-action-layout>

    @for (columns of [1, 2, 3, '3-2_1', '3-1_2']; track columns) {
      <h2 class="p-title">Form layout {{ columns }}</h2>
      <zui-form-layout layoutStyle="noPadding" [columns]="columns">
        @for (field of [1, 2, 3, 4]; track field) {
          <div style="background: var(--zui-brand-color-secondary-1)">{{ field }}</div>
        }
      </zui-form-layout>
    }

    <h2 class="p-title">Grid of 12 columns</h2>
    <zui-row>
      @for (span of [4, 8, 6, 6]; track $index) {
        <div zuiCol="custom" [zuiColXs]="span">{{ span }}</div>
      }
    </zui-row>

    <h2 class="p-title">Loading</h2>
    <zui-loading />
    @for (type of ['standard', 'classic']; track type) {
      <div class="loader-sample"><zui-loader-full isLoading [type]="type" /></div>
    }
  `,
  styles: `
    .link-samples {
      display: flex;
      flex-wrap: wrap;
      gap: var(--zui-space-2);
      align-items: center;
      padding: var(--zui-space-3) var(--zui-space-2);

      &.on-accent {
        background: var(--zui-brand-color-primary);
      }
    }

    .card-face-sample {
      display: flex;
      flex-direction: column;
      justify-content: space-between;
      aspect-ratio: 1.7;
    }

    zui-account-card + zui-account-card {
      margin-block-start: var(--zui-space-4);
    }

    .loader-sample {
      position: relative;
      block-size: 96px;
    }
  `,
})
export class DetailSamples {}
