/*
 * Shows the customer's stored picture, or an icon while there is none, and lets a tap replace it.
 * The picture is read from storage under the user's id. A new file is first decoded as a test,
 * redrawn as a smaller JPEG if it is too heavy, then shown and finally stored under the same id.
 */
import { Component, computed, inject, resource } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CodeStorageService } from '@framework/core/device/storage';
import type { FileDocument } from '@framework/core/util/file-document';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { FileInputAsyncComponent } from '@shared/fields/file-input/file-input-async';

/** As a JPEG that is at most so wide and high, in Base64. */
function smaller(image: HTMLImageElement, most: number): string {
  const { naturalWidth: width, naturalHeight: height } = image;
  // The longer side decides, and a small picture is never enlarged. With a limit of 1240, a
  // picture of 2480 by 1240 gets the scale 0.5 and becomes 1240 by 620, while one of 600 by 400
  // keeps its size.
  const scale = Math.min(1, most / Math.max(width, height));
  // Rounding up keeps a very narrow picture from ending with a side of zero.
  const canvas = Object.assign(document.createElement('canvas'), { width: Math.ceil(width * scale), height: Math.ceil(height * scale) });
  const pen = canvas.getContext('2d')!;
  // A JPEG is black where the picture is transparent.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(image, 0, 0, canvas.width, canvas.height);
  return base64Of(canvas.toDataURL('image/jpeg'));
}

/**
 * What follows the first comma: "data:image/png;base64,AAAA" gives "AAAA". Text without a comma
 * comes back whole, since -1 + 1 is 0.
 */
const base64Of = (dataUrl: string) => dataUrl.slice(dataUrl.indexOf(',') + 1);

/** The customer's picture, which a tap changes. It never leaves the phone. */
@Component({
  selector: 'ravo-dashboard-avatar',
  imports: [FileInputAsyncComponent, TranslatePipe, ZuiAvatarComponent, ZuiIconComponent],
  template: `
    <ravo-file-input-async
      canUpload
      internalId="avatar"
      accept="image/*"
      [optimizeImages]="optimizeImageOptions"
      [label]="'private.dashboard.change_picture' | translate"
      (change)="updateAvatar($event)"
    >
      @if (picture.hasValue() && picture.value(); as picture) {
        <zui-avatar [base64Image]="picture" />
      } @else {
        <zui-icon icon="user" fillBg="var(--zui-brand-color-primary-1)" />
      }
    </ravo-file-input-async>
  `,
  styleUrl: './dashboard-avatar.css',
})
export class DashboardAvatarComponent {
  readonly #storage = inject(CodeStorageService);
  readonly #notifications = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);
  readonly #users = inject(UserFacade);
  /**
   * Without a user this is undefined, and the resource below then doesn't run its loader.
   */
  readonly #userId = computed(() => this.#users.userInfo?.id);

  protected readonly optimizeImageOptions = { maxWidth: 1240, maxHeight: 1754, maxSizeBytes: 512 * 1024 };
  /** Base64 text. */
  protected readonly picture = resource({ params: this.#userId, loader: ({ params }) => this.#storage.getItem<string>(params) });

  protected async updateAvatar({ fileContent, size }: FileDocument): Promise<void> {
    // Taken before the first wait, so that the picture is stored for the customer who chose it.
    const id = this.#userId();
    let picture = base64Of(fileContent);
    try {
      const image = new Image();
      // As the avatar shows it.
      image.src = `data:image/*;base64,${picture}`;
      // Rejects when the browser can't decode the file, which leads to the notice. It also makes
      // the natural size known before smaller() reads it.
      await image.decode();
      // Exactly 512 KB still passes unchanged, and an unknown size counts as 0.
      if ((size ?? 0) > this.optimizeImageOptions.maxSizeBytes) picture = smaller(image, this.optimizeImageOptions.maxWidth);
    } catch {
      this.#notifications.danger({ description: this.#texts.instant('private.dashboard.picture_not_shown') });
      return;
    }
    // Shown before it is stored, so it stays on the page even if the storage refuses it.
    this.picture.set(picture);
    if (!id) return;
    try {
      await this.#storage.setItem(id, picture);
    } catch {
      this.#notifications.danger({ description: this.#texts.instant('private.dashboard.picture_too_large') });
    }
  }
}
