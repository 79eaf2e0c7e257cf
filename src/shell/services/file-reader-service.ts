/*
 * Reads blobs into data URLs and wraps them in a FileDocument together with the original blob and
 * a name. dataUrlOf makes a promise of the reader's callbacks and also works without the service.
 */
import { Injectable } from '@angular/core';
import { FileDocument } from '@framework/core/util/file-document';
import { from, map, type Observable, throwError } from 'rxjs';

export const dataUrlOf = (blob: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

/** Makes a picked file into a record that screens can show and send. */
@Injectable({ providedIn: 'root' })
export class FileReaderService {
  readFile(input: Blob): Observable<FileDocument> {
    // A plain Blob has no name, so this may be undefined; createFileDocumentFromBlob puts its own
    // name over it.
    const { size, name } = input as File;
    // Reading starts with the call, not with the subscription.
    return from(dataUrlOf(input)).pipe(map((url) => Object.assign(new FileDocument(url, size), { file: input, fileName: name })));
  }

  createFileDocumentFromBlob(input: Blob | null | undefined, fileName: string): Observable<FileDocument> {
    if (!(input instanceof Blob)) return throwError(() => 'Error getting file');
    return this.readFile(input).pipe(map((document) => Object.assign(document, { fileName })));
  }
}
