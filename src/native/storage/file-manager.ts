/*
 * Stores files through the phone's file plug-in and reads them back as bytes. The plug-in works
 * with callbacks, so each step is wrapped in a promise with its own failure, and the public
 * methods turn the finished chain into a stream. Writing walks down the folders, empties the file
 * and then fills it. Reading resolves the URL, gets the file and loads its bytes, which the two
 * converters turn into an object URL or a Blob. With mocks on, neither path touches the phone.
 */
import { Injectable } from '@angular/core';
import { failure, type Result } from '@native/engine/answers';
import { nativeFeature } from '@native/engine/feature';
import type { Observable } from 'rxjs';

export interface FileWriteRequest {
  /** Below the root of the app's files, with a slash at the end. */
  readonly diskpath: string;
  readonly fileName: string;
  readonly fileData: Blob;
  readonly mimeType?: string;
}
export interface WrittenFile {
  /** The file's URL for other plug-ins. */
  readonly nativeUrl: string;
  /** An object URL that the page can load. */
  readonly nativeSrc?: string;
}

type Fail = (error: unknown) => void;
interface Writer {
  onwriteend?: () => void;
  onerror?: Fail;
  truncate(size: number): void;
  write(data: Blob): void;
}
interface FileEntry {
  readonly nativeURL: string;
  createWriter(ok: (writer: Writer) => void, fail: Fail): void;
  file(ok: (file: Blob) => void, fail: Fail): void;
}
interface Folder {
  getDirectory(path: string, options: { create: boolean }, ok: (folder: Folder) => void, fail: Fail): void;
  getFile(name: string, options: { create: boolean }, ok: (file: FileEntry) => void, fail: Fail): void;
}
/**
 * These globals come from the plug-in. `LocalFileSystem` is optional because it is missing where
 * the plug-in isn't installed.
 */
interface FileWindow {
  readonly LocalFileSystem?: { readonly PERSISTENT: number };
  requestFileSystem(type: number, size: number, ok: (system: { readonly root: Folder }) => void, fail: Fail): void;
  resolveLocalFileSystemURL(url: string, ok: (entry: FileEntry) => void, fail: Fail): void;
}

const prefix = '[FILE MANAGER FEATURE]';
/**
 * Passes a promise's own resolve and reject as the callbacks. A promise settles once, so a second
 * callback has no effect.
 */
const promised = <T>(ask: (ok: (answer: T) => void, fail: Fail) => void) => new Promise<T>(ask);
/** Turns the plug-in's error into the failure record of one step. */
const refuse =
  (message: string, operation = 'write') =>
  (data?: unknown): never => {
    // The prefix is joined without a space, so a message that needs one brings its own. The return
    // type `never` lets `.catch(refuse(…))` keep the type of the awaited value.
    throw { code: '500', operation, message: prefix + message, data };
  };

/** Files of the app on the phone. */
@Injectable({ providedIn: 'root' })
export class FileManagerFeature extends nativeFeature('nativeBridge.file', prefix, {}) {
  /** Replaces the file's content, and creates missing folders. The stream doesn't complete. */
  writeFile(request: FileWriteRequest): Observable<Result<WrittenFile>> {
    const { diskpath, fileName, fileData } = request;
    return this.ask((observer) => {
      const written = (by: string, data: WrittenFile) =>
        observer.next({ code: '200', message: `${by}File written to device storage`, operation: 'write', data });
      if (this.areMocksActivated()) return written('[FILE MANAGER MOCK]', { nativeUrl: `${diskpath}/${fileName}` });

      console.debug(`${prefix} calling to store file in device`);
      // Kept outside the getter so that repeated reads give the same URL. Copying the record with
      // a spread also runs the getter and so creates the URL.
      let nativeSrc: string | undefined;
      this.#write(request).then(
        (nativeUrl) =>
          written(prefix, {
            nativeUrl,
            // An object URL keeps the whole file in memory, so it is made only when it is read.
            get nativeSrc() {
              return (nativeSrc ??= URL.createObjectURL(fileData));
            },
          }),
        (error) => observer.error(error),
      );
    });
  }

  /** An object URL of the file's bytes. */
  convertFileSrc(url: string): Observable<string> {
    return this.#read(
      'convertFileSrc',
      url,
      (bytes) => URL.createObjectURL(new Blob([bytes])),
      () => url,
    );
  }

  /**
   * The bytes carry no type of their own, so without `type` the Blob's type is empty.
   */
  convertFileSrcToBlob(url: string, type?: string): Observable<Blob> {
    return this.#read(
      'convertFileSrcToBlob',
      url,
      (bytes) => new Blob([bytes], { type }),
      () => new Blob(['<a href="https://www.example.com">Sample</a>'], { type: 'text/html' }),
    );
  }

  get #host() {
    return this.window as unknown as FileWindow;
  }

  async #write({ diskpath, fileName, fileData }: FileWriteRequest): Promise<string> {
    const { LocalFileSystem } = this.#host;
    // `refuse` returns a function, and the second pair of brackets throws at once. Inside an async
    // method that becomes a rejection. The `return` tells the compiler that `LocalFileSystem` is
    // set from here on.
    if (!LocalFileSystem) return refuse('LocalFileSystem can not be got', 'getLocalFileSystem')();
    const { root } = await promised<{ readonly root: Folder }>((ok, fail) =>
      this.#host.requestFileSystem(LocalFileSystem.PERSISTENT, 0, ok, fail),
    ).catch(refuse(' Error getting file system!'));

    let folder = root;
    // One level is created at a time, since a folder can't be made while its parent is missing.
    // ".one/two/" gives ".one" and "two"; the empty part after the last slash is dropped. An empty
    // path leaves the file in the root.
    for (const name of diskpath.split('/').filter(Boolean)) {
      const parent = folder;
      folder = await promised<Folder>((ok, fail) => parent.getDirectory(name, { create: true }, ok, fail)).catch(
        refuse(' Error creating directories!'),
      );
    }

    // Used for messages alone; the file itself is created by name in the last folder.
    const path = diskpath + fileName;
    const file = await promised<FileEntry>((ok, fail) => folder.getFile(fileName, { create: true }, ok, fail)).catch(
      refuse(` error getting file directory ${path}`),
    );
    const writer = await promised<Writer>((ok, fail) => file.createWriter(ok, fail)).catch(refuse(`Unable to save file in path ${path}`));
    const ended = (start: () => void) =>
      promised<void>((ok, fail) => {
        // The handlers are set before the work starts, so that its end can't be missed. They are
        // set anew for each step, because each step waits on its own promise.
        Object.assign(writer, { onwriteend: ok, onerror: fail });
        start();
      }).catch(refuse(' Error writing file to the device'));
    // A short file would keep the end of a longer one that was there before.
    await ended(() => writer.truncate(0));
    // Must wait for the truncation to end: a writer does one operation at a time, and the
    // truncation leaves it at the start of the file.
    await ended(() => writer.write(fileData));
    return file.nativeURL;
  }

  /**
   * Gives one value and completes, unlike `writeFile`. `convert` gets the real bytes, while
   * `mocked` supplies the value when mocks are on and the URL isn't opened.
   */
  #read<T>(operation: string, url: string, convert: (bytes: ArrayBuffer) => T, mocked: () => T): Observable<T> {
    return this.ask((observer) => {
      const answer = (value: T) => {
        observer.next(value);
        observer.complete();
      };
      if (this.areMocksActivated()) return answer(mocked());
      this.#bytes(operation, url).then(
        (bytes) => answer(convert(bytes)),
        (error) => observer.error(error),
      );
    });
  }

  async #bytes(operation: string, url: string): Promise<ArrayBuffer> {
    // The step is added to the operation's name, as in "convertFileSrc
    // .resolveLocalFileSystemURL". The last step adds nothing, so a failure while reading bears
    // the plain name.
    const failed = (step: string) => (error: unknown) => {
      throw failure(error, operation + step);
    };
    const entry = await promised<FileEntry>((ok, fail) => this.#host.resolveLocalFileSystemURL(url, ok, fail)).catch(
      failed(' .resolveLocalFileSystemURL'),
    );
    const file = await promised<Blob>((ok, fail) => entry.file(ok, fail)).catch(failed(' .newFile'));
    return promised<ArrayBuffer>((ok, fail) => {
      // The plug-in's files are no real Blobs: only the `FileReader` that it installs reads them.
      const reader = new this.window.FileReader();
      // `result` is an ArrayBuffer because `readAsArrayBuffer` is used below; another read method
      // would make the cast wrong.
      reader.onload = () => ok(reader.result as ArrayBuffer);
      reader.onerror = () => fail(reader.error);
      reader.readAsArrayBuffer(file);
    }).catch(failed(''));
  }
}
