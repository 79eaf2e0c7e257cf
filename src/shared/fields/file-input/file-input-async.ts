import {
  booleanAttribute,
  Component,
  DestroyRef,
  type ElementRef,
  inject,
  input,
  output,
  signal,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { FormControl, type ValidationErrors } from '@angular/forms';
import type { FileDocument } from '@framework/core/util/file-document';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormFieldErrorComponent } from '@kit/forms/frame/form-field-error';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import type { ZuiHubRef } from '@kit/foundation/hub/hub-ref';
import { ZuiHubService } from '@kit/foundation/hub/hub.service';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { DeviceFeature } from '@native/device/device';
import { CameraSourceType } from '@native/media/camera';
import { leftToRight } from '@shared/text/left-to-right';
import { FileReaderService } from '@shell/services/file-reader-service';
import { catchError, firstValueFrom, of } from 'rxjs';
import { AppCameraFeature } from './app-camera-feature';

export interface OptimizeImageOptions {
  readonly maxWidth?: number;
  readonly maxHeight?: number;
  readonly maxSizeBytes: number;
}

const megabytes = (bytes: number) => leftToRight(`${(bytes / 1024 / 1024).toFixed(2)} MB`);

/** Whatever stands inside lets the customer choose a file, or take a picture. */
@Component({
  selector: 'ravo-file-input-async',
  imports: [TranslatePipe, ZuiButtonComponent, ZuiFormFieldErrorComponent, ZuiPressDirective],
  templateUrl: './file-input-async.html',
  styles: `
    :host {
      display: inline-block;
    }
    .sources {
      padding-block: var(--zui-space-2) var(--zui-space-4);
    }
  `,
})
export class FileInputAsyncComponent {
  readonly internalId = input('');
  readonly canUpload = input(false, { transform: booleanAttribute });
  /** As a file chooser takes it: "image/*". */
  readonly accept = input<string>('');
  /** In bytes. */
  readonly maxFileSize = input<number>();
  readonly optimizeImages = input<OptimizeImageOptions>();
  /** Says what a press is for. */
  readonly label = input<string | null>();

  readonly fileInputClicked = output();
  readonly change = output<FileDocument>();

  readonly #camera = inject(AppCameraFeature);
  readonly #device = inject(DeviceFeature);
  readonly #files = inject(FileReaderService);
  readonly #hubs = inject(ZuiHubService);
  readonly #notifications = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);
  private readonly chooser = viewChild.required<ElementRef<HTMLInputElement>>('chooser');
  private readonly sources = viewChild.required<TemplateRef<unknown>>('sources');
  protected readonly Source = CameraSourceType;
  /** A file of another type is told of, and handed over all the same. */
  protected readonly typeError = signal<ValidationErrors | null>(null);
  #hub?: ZuiHubRef;
  #isLeft = false;

  constructor() {
    inject(DestroyRef).onDestroy(() => (this.#isLeft = true));
  }

  protected async press(): Promise<void> {
    if (!this.canUpload()) return this.fileInputClicked.emit();
    if (!this.accept().includes('image/') || !(await this.#isAndroid())) return this.chooseFile();
    if (!this.#isLeft) this.#hub = this.#hubs.open(this.sources(), { label: this.label(), height: 'auto' });
  }

  protected chooseFile(): void {
    this.#hub?.closeHubWithAnimation();
    this.chooser().nativeElement.click();
  }

  protected async takePicture(source: CameraSourceType): Promise<void> {
    this.#hub?.closeHubWithAnimation();
    const picture = this.#camera.getPictureBase64(source, { allowEdit: false, maxSize: this.optimizeImages()?.maxSizeBytes });
    // A customer who changes his mind needs no notice.
    this.#offer(await picture.catch((reason: unknown) => void console.debug('[FileInputAsync] No picture:', reason)));
  }

  protected async read(): Promise<void> {
    const input = this.chooser().nativeElement;
    const [file] = input.files ?? [];
    // Else the browser wouldn't report the same file when it is chosen again.
    input.value = '';
    this.typeError.set(this.accept() ? ZuiValidators.acceptFileType(this.accept()).validatorFn(new FormControl(file)) : null);
    if (file) this.#offer(await firstValueFrom(this.#files.readFile(file)));
  }

  async #isAndroid(): Promise<boolean> {
    // Without the device plug-in, the browser's file chooser opens.
    const platform: unknown = await firstValueFrom(this.#device.getPlatform().pipe(catchError(() => of(null))), { defaultValue: null });
    return typeof platform === 'string' && platform.toUpperCase() === 'ANDROID';
  }

  #offer(document: FileDocument | undefined): void {
    if (!document || this.#isLeft) return;
    const [most, size] = [this.maxFileSize(), document.size ?? 0];
    if (!most || size <= most) return this.change.emit(document);
    const sizes = { maxFileSize: megabytes(most), fileSize: megabytes(size) };
    this.#notifications.danger({ description: this.#texts.instant('common.error_max_file_size', sizes) });
  }
}
