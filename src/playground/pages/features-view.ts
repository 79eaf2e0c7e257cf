/*
 * Downloads a sample PDF, writes it to device storage and offers the stored file for sharing. The
 * steps form a chain: a good answer leads to the write, and the write result supplies the location
 * to share. A failure at one step ends the chain there.
 */
import { Component, inject } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ShareFeature } from '@native/apps/share';
import { FileManagerFeature } from '@native/storage/file-manager';
import { take } from 'rxjs';

const SAMPLE = 'assets/playground/sample.pdf';

/** Tries the file and share plug-ins. Outcomes go to the debug log only. */
@Component({
  selector: 'ravo-app-features-view',
  imports: [ZuiPressDirective],
  template: `
    <div class="c-playground-content">
      <h1>Features</h1>
      <h2 class="p-title">Open browser</h2>
      <a href="https://www.google.com">Open google</a>
      <h2 class="p-title">Download and Share file</h2>
      <a zuiPress role="link" (click)="downloadFile(sample)">Download PDF</a>
    </div>
  `,
  styles: `
    a {
      display: inline-flex;
      align-items: center;
      min-block-size: var(--zui-size-tap);
      color: var(--zui-info-color-primary);
      font-weight: var(--zui-font-weight-demi);
      text-decoration: underline;
    }
  `,
})
export class FeaturesViewComponent {
  readonly #files = inject(FileManagerFeature);
  readonly #sharing = inject(ShareFeature);
  protected readonly sample = SAMPLE;

  /** Goes on when the page is left. */
  async downloadFile(address: string): Promise<void> {
    try {
      const answer = await fetch(address);
      console.debug('File downloaded:', answer);
      // fetch resolves for a status such as 404 as well. Without this check the error page would
      // be stored as temp.pdf and shared; the throw leads to the catch below instead.
      if (!answer.ok) throw new Error(`${answer.status} ${address}`);
      // Starts the write without waiting for it, so the returned promise may settle before the
      // file is stored. Errors the write emits go to its own error handler, not to this catch.
      this.#store(await answer.blob());
    } catch (error) {
      console.error('[KITCHEN SINK] Error while downloading file:', error);
    }
  }

  /**
   * Folder and file name are fixed, so successive downloads are aimed at the same path.
   */
  #store(fileData: Blob): void {
    this.#files
      .writeFile({ diskpath: '.kvbtbn/temp/', fileName: 'temp.pdf', fileData })
      .pipe(take(1))
      .subscribe({
        next: (result) => {
          console.debug(`[KITCHEN SINK] file stored in device storage: ${JSON.stringify(result)} `);
          // Uses the location reported by the write, since the path passed in is relative and need
          // not be the native address.
          this.shareFile(result.data.nativeUrl);
        },
        error: (failure) => {
          const text = JSON.stringify(failure);
          console.error(`[KITCHEN SINK] Error while writing file: ${text}`);
          console.debug(`[KITCHEN SINK] Error storing file in device storage: ${text} `);
        },
      });
  }

  shareFile(location: string): void {
    this.#sharing
      .share({ files: [location] })
      .pipe(take(1))
      .subscribe({
        next: () => console.debug('[KITCHEN SINK] [SHARE] Text shared successfully'),
        error: (failure) => console.debug(`[KITCHEN SINK] [SHARE] Error while sharing text: ${JSON.stringify(failure)}`),
      });
  }
}
