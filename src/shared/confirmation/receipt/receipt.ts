import { DestroyRef, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { raise } from '@framework/core/state/failures';
import { onlyPdf } from '@framework/core/util/only-pdf';
import { PdfService } from '@shell/services/pdf-service';
import { defer, type Observable, switchMap, take } from 'rxjs';

/**
 * A document of the bank, for the customer to keep or to pass on. Each press asks for it anew and hands over the bytes of its own
 * request, unless the page is left meanwhile.
 *
 *     readonly receipt = receipt(() => this.#transfers.downloadPdf(id));
 */
export const receipt = (request: () => Observable<Blob | null | undefined>): Receipt => new Receipt(request);

export class Receipt {
  readonly #pdf = inject(PdfService);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);

  constructor(private readonly request: () => Observable<Blob | null | undefined>) {}

  download(): void {
    this.#fetch((pdf) => this.#pdf.download(pdf));
  }

  share(): void {
    this.#fetch((pdf) => this.#pdf.share(pdf));
  }

  #fetch(hand: (pdf: Blob) => void): void {
    defer(this.request)
      .pipe(take(1), switchMap(onlyPdf), takeUntilDestroyed(this.#destroyRef))
      .subscribe({ next: hand, error: (failure) => raise(failure, this.#errors) });
  }
}
