/*
 * Opens a modal without a close icon, whose title, text and footer are templates declared in the
 * component itself. The current language chooses between the Arabic and the English fields of the
 * record, and the record's platform chooses the key of the store's address. The modal opens after
 * the first render and closes when the component is destroyed.
 */
import { afterNextRender, Component, computed, DestroyRef, inject, input, type TemplateRef, viewChild } from '@angular/core';
import { type EnforceUpgradeMobile } from '@framework/core/application/application-records';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { type Json } from '@framework/models/model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiModalCloseIconPosition, ZuiModalSize } from '@kit/foundation/modal/modal-config';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { ZUI_OVERLAY_TOP } from '@kit/foundation/overlay/overlay';
import { SystemBrowserFeature } from '@native/apps/system-browser';

/** Where each platform's customers get the app. The others have no address. */
const STORES = { ANDROID: 'urls.upgrade.android', IOS: 'urls.upgrade.ios' } as const;

/** Stands before everything else when the bank no longer serves this version of the app. */
@Component({
  selector: 'upgrade-prompt',
  imports: [TranslatePipe, ZuiButtonComponent],
  template: `
    <ng-template #title>{{ isArabic() ? upgrade().titleAr : upgrade().titleEn }}</ng-template>
    <ng-template #content>{{ isArabic() ? upgrade().messageAr : upgrade().messageEn }}</ng-template>
    <ng-template #button>
      @if (store()) {
        <zui-button type="full" typeStyle="primary" [text]="'common.enforce_upgrade.ok' | translate" (execute)="openStore()" />
      }
    </ng-template>
  `,
})
export class UpgradePrompt {
  readonly upgrade = input.required<Json<EnforceUpgradeMobile>>();

  readonly #texts = inject(TranslateService);
  readonly #browser = inject(SystemBrowserFeature);
  readonly #language = inject(CodeLanguageService).current;
  protected readonly isArabic = computed(() => this.#language().code === 'ar');
  /**
   * The cast only quiets the compiler. A platform that STORES lacks gives undefined, and the
   * footer then stays empty.
   */
  protected readonly store = computed(() => STORES[this.upgrade().platformId as keyof typeof STORES]);

  private readonly title = viewChild.required<TemplateRef<unknown>>('title');
  private readonly content = viewChild.required<TemplateRef<unknown>>('content');
  private readonly button = viewChild.required<TemplateRef<unknown>>('button');

  constructor() {
    const modals = inject(ZuiModalService);
    const destroyRef = inject(DestroyRef);
    // The required queries throw when they are read before the view exists, so the templates can't
    // be handed over in the constructor itself.
    afterNextRender(() => {
      const modal = modals.open({
        titleTemplateRef: this.title(),
        template: this.content(),
        footerTemplateRef: this.button(),
        size: ZuiModalSize.size900,
        iconClosePosition: ZuiModalCloseIconPosition.Hidden,
        customOverlayClass: ZUI_OVERLAY_TOP,
      });
      // The modal service holds the modal, not this component's view, so it has to be closed by
      // hand.
      destroyRef.onDestroy(() => modal.close());
    });
  }

  protected openStore(): void {
    // The address is itself a translated text. The button exists only while there is a key, so
    // this isn't reached without one.
    this.#browser.open(this.#texts.instant(this.store())).subscribe();
  }
}
