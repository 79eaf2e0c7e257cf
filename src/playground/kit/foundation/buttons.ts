/*
 * Shows the kit's buttons by pairing types with styles, then some with icons, long text or a
 * loader, and last the card buttons. Apart from the loader sample the buttons have no handler.
 * That one calls `wait`, which gives the loader service a subscription lasting two seconds.
 */
import { Component, inject } from '@angular/core';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiCardButtonComponent, ZuiCardButtonListComponent } from '@kit/foundation/button/card-button';
import { ZuiLoaderService } from '@kit/foundation/loader/loader.service';
import { timer } from 'rxjs';
import { SayPipe } from '../say';

/**
 * The service is provided here, so this component gets an instance of its own, shared with
 * whatever in its template injects it and has no nearer provider. The two loops yield 4 × 3 = 12
 * buttons, plus one disabled button per type.
 */
@Component({
  imports: [SayPipe, ZuiButtonComponent, ZuiCardButtonComponent, ZuiCardButtonListComponent],
  providers: [ZuiLoaderService],
  template: `
    @for (type of types; track type) {
      <h2 class="p-title">{{ type || 'No type' }}</h2>
      <div class="button-samples">
        @for (style of styles; track style) {
          <zui-button [type]="type" [typeStyle]="style" [text]="('Confirm|تأكيد' | say) + ' · ' + style" />
        }
        <zui-button [type]="type" disabled="true" [text]="'Disabled|غير متاح' | say" />
      </div>
    }
    <h2 class="p-title">Icons, long text, loader</h2>
    <zui-button type="full" leftIcon="download" icon="chevronRight" [text]="'Download|تنزيل' | say" />
    <zui-button
      type="full"
      typeStyle="tertiary"
      icon="check"
      [text]="
        'I have read the terms and conditions and agree to all of them|لقد قرأت الشروط والأحكام وأوافق عليها جميعها دون استثناء' | say
      "
    />
    <zui-button type="full" icon="check" withLoader [text]="'Wait two seconds|انتظر ثانيتين' | say" (execute)="wait()" />
    <h2 class="p-title">Card buttons</h2>
    <zui-card-button-list>
      <zui-card-button icon="transfers" [title]="'Transfers|التحويلات' | say" />
      <zui-card-button icon="sadad" title="SADAD" />
      <zui-card-button icon="creditCard" [title]="'Cards|البطاقات' | say" [callToActionText]="'Show all|عرض الكل' | say" />
      <zui-card-button icon="atm" [title]="'Cash without card|سحب نقدي بدون بطاقة' | say" />
    </zui-card-button-list>
  `,
  styles: `
    .button-samples {
      display: flex;
      flex-wrap: wrap;
      gap: var(--zui-space-3);
    }
  `,
})
export class ButtonSamples {
  readonly #loader = inject(ZuiLoaderService);
  /**
   * The empty string stands for no type and is falsy, so its heading falls back to "No type". The
   * loop tracks by value, so entries have to differ.
   */
  protected readonly types = ['', 'outline', 'flat', 'compact'];
  protected readonly styles = ['primary', 'secondary', 'tertiary'];

  protected wait(): void {
    // `timer(2000)` emits once after 2000 ms and completes, which closes the subscription. The
    // service is passed the subscription itself, not the observable, so the time is already
    // running when `waitFor` is called.
    this.#loader.waitFor(timer(2000).subscribe());
  }
}
