/*
 * Writes a PDF to the device under a fixed name and passes the written file's URL on to be shared
 * or opened. share takes this way on any platform; download takes it in the native app and clicks
 * a link in the browser. Failures of the first way go to the ErrorHandler, those of the second to
 * the console.
 */
import { DOCUMENT, ErrorHandler, inject, Injectable } from '@angular/core';
import { ShareFeature } from '@native/apps/share';
import { AppDeviceService } from '@native/device/app-device';
import { FileManagerFeature, type WrittenFile } from '@native/storage/file-manager';
import { FileOpenerFeature } from '@native/storage/file-opener';
import { type Observable, switchMap, take } from 'rxjs';
import { dataUrlOf } from './file-reader-service';

const fileName = 'document.pdf';
const mimeType = 'application/pdf';
/**
 * Both ways use the same file name, so separate folders keep a download from replacing a shared
 * file.
 */
const Folder = { SHARE: '.kvbsnd/temp/', DOWNLOAD: '.kvbtbn/temp/' } as const;

/** Hands receipts, letters and statements to the customer. Each new one takes the place of the last. */
@Injectable({ providedIn: 'root' })
export class PdfService {
  readonly #files = inject(FileManagerFeature);
  readonly #opener = inject(FileOpenerFeature);
  readonly #sharing = inject(ShareFeature);
  readonly #device = inject(AppDeviceService);
  readonly #document = inject(DOCUMENT);
  readonly #errors = inject(ErrorHandler);

  share(pdf: Blob): void {
    this.#hand(pdf, Folder.SHARE, 'Shared success', ({ nativeUrl }) => this.#sharing.share({ files: [nativeUrl] }));
  }

  download(pdf: Blob): void {
    if (this.#device.isNative)
      this.#hand(pdf, Folder.DOWNLOAD, 'Download success', ({ nativeUrl }) => this.#opener.openFile({ nativeUrl, mimeType }));
    else this.#save(pdf).catch((error: unknown) => console.error('[PdfService] The browser can not save the file.', error));
  }

  /**
   * The hand-over starts after the write has answered, since it needs the URL from that answer. An
   * error in either step ends in the same handler.
   */
  #hand(fileData: Blob, diskpath: string, success: string, on: (file: WrittenFile) => Observable<unknown>): void {
    this.#files
      .writeFile({ diskpath, fileName, fileData, mimeType })
      .pipe(
        switchMap(({ data }) => on(data)),
        take(1),
      )
      .subscribe({ next: () => console.debug(success), error: (error) => this.#errors.handleError(error) });
  }

  async #save(pdf: Blob): Promise<void> {
    const link = this.#document.createElement('a');
    link.download = fileName;
    // The part after the last comma is the content: 'data:application/pdf;base64,JVBE' gives
    // 'JVBE'. Base64 itself contains no comma.
    link.href = `data:${pdf.type};base64,${(await dataUrlOf(pdf)).split(',').at(-1)}`;
    link.click();
  }
}
