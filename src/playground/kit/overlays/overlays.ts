/*
 * Opens hubs, modals and toasts from rows of buttons, each button showing one configuration. The
 * content lives in ng-templates of the same component; the buttons pass them as TemplateRefs to
 * the open methods, which hand them to the kit's services. The references that come back for hubs
 * and modals are kept in fields, so that buttons inside the content can close the overlay they sit
 * in. Toasts keep no reference and are hidden all together through their service.
 */
import { Component, inject, type TemplateRef } from '@angular/core';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type ZuiHubConfig, ZuiHubDirection } from '@kit/foundation/hub/hub-config';
import { type ZuiHubRef } from '@kit/foundation/hub/hub-ref';
import { ZuiHubService } from '@kit/foundation/hub/hub.service';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiModalCloseIconPosition, type ZuiModalConfig, ZuiModalSize } from '@kit/foundation/modal/modal-config';
import { type ZuiModalRef } from '@kit/foundation/modal/modal-ref';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * Two names have two meanings here. Inside the loops, hub and modal are the loop entries with a
 * name and a config; inside the ng-templates, which lie outside the loops, they are the fields
 * holding the opened reference. Moving a template into a loop would make its close calls hit the
 * entry instead. The names are also track keys, so they must be unique within their list.
 */
@Component({
  imports: [SayPipe, ZuiButtonComponent, ZuiIconComponent, ZuiTextComponent],
  template: `
    <h2 class="p-title">Hub</h2>
    @for (hub of hubs; track hub.name) {
      <zui-button type="compact" [text]="hub.name" (execute)="openHub(purposes, { headerTemplate: title, ...hub.config })" />
    }
    <zui-button type="compact" text="Drag bar" (execute)="openHub(purposes, { height: 'auto' })" />
    <zui-button type="compact" text="Search" (execute)="openHub(search, { headerTemplate: title, top: 50 })" />
    <zui-button type="compact" text="Footer" (execute)="openHub(purposes, { headerTemplate: title, footerTemplate: footer, top: 20 })" />

    <h2 class="p-title">Modal</h2>
    @for (modal of modals; track modal.name) {
      <zui-button type="compact" [text]="modal.name" (execute)="openModal(question, yesNo, modal.config)" />
    }

    <h2 class="p-title">Toasts</h2>
    @for (kind of kinds; track kind) {
      <zui-button type="compact" [text]="kind" (execute)="toast(kind)" />
    }
    <zui-button type="compact" text="More, swipe, slide" (execute)="toastWithMore(more)" />
    <zui-button type="compact" text="Hide all" (execute)="toasts.hideAllNotifications()" />

    <ng-template #title>
      <div class="sheet-title">{{ 'Choose the purpose|اختر الغرض' | say }}</div>
    </ng-template>
    <ng-template #purposes>
      @for (purpose of purposeNames; track purpose) {
        <button type="button" class="sheet-row" (click)="hub?.closeHubWithAnimation()">
          {{ purpose | say }}
          @if ($index === 1) {
            <zui-icon icon="check" />
          }
        </button>
      }
    </ng-template>
    <ng-template #search>
      <input class="sheet-search" [placeholder]="'Search|بحث' | say" [attr.aria-label]="'Search|بحث' | say" />
      @for (number of numbers; track number) {
        <div class="sheet-row">{{ 'Purpose|الغرض' | say }} {{ number }}</div>
      }
    </ng-template>
    <ng-template #footer>
      <zui-button type="full" [text]="'Confirm|تأكيد' | say" (execute)="hub?.closeHubWithAnimation()" />
    </ng-template>
    <ng-template #question>
      <zui-text>
        {{
          'You have deactivated your fingerprint. Would you like to reactivate it now?|لقد ألغيت تفعيل بصمتك. هل ترغب في إعادة تفعيلها الآن؟'
            | say
        }}
      </zui-text>
    </ng-template>
    <ng-template #yesNo>
      <zui-button type="full" [text]="'Yes|نعم' | say" (execute)="modal?.closeModalWithAnimation()" />
      <zui-button type="full" typeStyle="tertiary" [text]="'No|لا' | say" (execute)="modal?.close()" />
    </ng-template>
    <ng-template #more>
      {{
        'Transfers are paused on Friday from 2 to 4 in the morning.|تتوقف التحويلات يوم الجمعة من الساعة الثانية حتى الرابعة صباحاً.' | say
      }}
    </ng-template>
  `,
  styles: `
    h2 ~ zui-button {
      display: inline-block;
      margin: 0 var(--zui-space-1) var(--zui-space-2) 0;
    }
    .sheet-title {
      font-size: var(--zui-font-size-large);
      font-weight: var(--zui-font-weight-demi);
      text-align: center;
    }
    .sheet-row {
      display: flex;
      align-items: center;
      justify-content: space-between;
      inline-size: 100%;
      min-block-size: var(--zui-size-row);
      border-block-end: 1px solid var(--zui-neutral-color-secondary);
    }
    .sheet-search {
      inline-size: 100%;
      block-size: var(--zui-size-control);
      font-size: var(--zui-font-size-field);
    }
  `,
})
export class OverlaySamples {
  readonly #hubs = inject(ZuiHubService);
  readonly #modals = inject(ZuiModalService);
  /**
   * The pipe calls inject() in its own field initialiser, so it can only be created in an
   * injection context. A field initialiser of this component is one; creating the pipe inside a
   * click handler would throw.
   */
  readonly #say = new SayPipe();
  /**
   * Not a # field like its neighbours, because the template calls hideAllNotifications on it and
   * templates cannot reach # members.
   */
  protected readonly toasts = inject(ZuiNotificationService);
  /**
   * The hub opened last, undefined until openHub has run, hence the ?. in the template. Closing
   * does not clear it.
   */
  protected hub?: ZuiHubRef;
  /**
   * The modal opened last, kept in the same way. Of its two buttons, Yes calls
   * closeModalWithAnimation and No calls close.
   */
  protected modal?: ZuiModalRef;

  /**
   * Each string is both a button's text and the name of the method that toast calls on the
   * notification service. The const assertion keeps the literal types; with plain strings that
   * lookup would not type-check.
   */
  protected readonly kinds = ['info', 'success', 'disclaimer', 'danger'] as const;
  /**
   * English and Arabic in one string, split by the say pipe. The whole string is the track key,
   * and the entry at index 1, Rent, carries the check icon.
   */
  protected readonly purposeNames = ['Family support|دعم الأسرة', 'Rent|الإيجار', 'School fees|الرسوم الدراسية'];
  /**
   * The numbers 1 to 30, giving the search hub a long list of rows.
   */
  protected readonly numbers = Array.from({ length: 30 }, (_, i) => i + 1);

  /**
   * Each config is spread after the title header in the template, so an entry may override
   * headerTemplate, and an empty config opens a hub with just that header. Every entry shows the
   * purposes list, whose rows call closeHubWithAnimation, including the one that sets
   * disableClose.
   */
  protected readonly hubs: readonly { name: string; config: ZuiHubConfig }[] = [
    { name: 'No settings', config: {} },
    { name: 'As high as its content', config: { height: 'auto' } },
    { name: 'From the top', config: { height: 'auto', direction: ZuiHubDirection.topToBottom } },
    { name: 'Anchor points', config: { top: 20, anchorPoints: [100, 300] } },
    { name: 'Pinned', config: { top: 50, pinned: true } },
    { name: 'Page stays in reach', config: { top: 60, interactiveBackdrop: true } },
    { name: 'Page as a card', config: { type: 'iOS' } },
    { name: 'Must be answered', config: { height: 'auto', disableClose: true } },
  ];

  /**
   * These configs are spread last in openModal. None of them sets template, footerTemplateRef or
   * title, so all five modals share the same question, buttons and title and differ only in the
   * settings shown here.
   */
  protected readonly modals: readonly { name: string; config: ZuiModalConfig }[] = [
    { name: 'Full', config: {} },
    { name: '65 %, any tap closes', config: { size: ZuiModalSize.sizeDefault, closeOnBackdropClicked: true } },
    { name: 'Icon last', config: { size: ZuiModalSize.size900, iconClosePosition: ZuiModalCloseIconPosition.Right } },
    { name: 'No icon', config: { size: ZuiModalSize.size900, iconClosePosition: ZuiModalCloseIconPosition.Hidden } },
    { name: 'Scrolls', config: { size: ZuiModalSize.size900, hasScrollModalContent: true } },
  ];

  /**
   * The kind selects the method, so toast('danger') calls this.toasts.danger(...). The texts are
   * resolved at the moment of the click and passed as plain strings, so a toast already shown is
   * not retranslated by this code when the language changes.
   */
  protected toast(kind: (typeof this.kinds)[number]): void {
    this.toasts[kind]({
      title: this.#say.transform('Transfer completed|اكتمل التحويل'),
      description: this.#say.transform(
        'Your receipt is ready. You can download or share it below.|إيصالك جاهز، ويمكنك تنزيله أو مشاركته من الأسفل.',
      ),
      level: ZuiNotificationLevel.Normal,
    });
  }

  /**
   * Passes a template as additionalInfo where toast passes a description, plus a second argument
   * with the closing gestures and fade settings. The title is fixed on the click, while the
   * template goes through the say pipe each time it is checked.
   */
  protected toastWithMore(additionalInfo: TemplateRef<unknown>): void {
    const title = this.#say.transform('Scheduled maintenance|صيانة مجدولة');
    this.toasts.info(
      { title, additionalInfo, level: ZuiNotificationLevel.Important },
      { panToClose: true, swipeToClose: true, animations: { fadeIn: 250, fadeOut: 250 } },
    );
  }

  /**
   * Overwrites the field with the new reference. If a second hub is opened while one is still up,
   * the buttons in both then act on the newer one.
   */
  protected openHub(template: TemplateRef<unknown>, config: ZuiHubConfig): void {
    this.hub = this.#hubs.open(template, config);
  }

  /**
   * The config comes last in the object, so any key it sets wins over the template, footer and
   * title given before it. The returned reference must be stored for the Yes and No buttons to
   * have something to close.
   */
  protected openModal(template: TemplateRef<unknown>, footerTemplateRef: TemplateRef<unknown>, config: ZuiModalConfig): void {
    this.modal = this.#modals.open({
      template,
      footerTemplateRef,
      title: this.#say.transform('Reactivate fingerprint|إعادة تفعيل البصمة'),
      ...config,
    });
  }
}
