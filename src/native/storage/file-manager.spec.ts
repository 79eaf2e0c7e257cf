/*
 * Tests writing and reading files against a small file system in memory. `Entry` plays both folder
 * and file, and `host` puts the plug-in's global functions on the window, all starting from one
 * `root`. That root is shared by the tests and isn't emptied between them, so files written by one
 * are there for the next.
 */
import { TestBed } from '@angular/core/testing';
import { defineAt, removeAt } from '@native/engine/window';
import { firstValueFrom } from 'rxjs';
import { FileManagerFeature } from './file-manager';

type Ok<T> = (answer: T) => void;
type Fail = (error: unknown) => void;

/** Keeps files as a phone does: writing begins at the start and leaves what stands behind. */
class Entry {
  readonly entries = new Map<string, Entry>();
  text = '';
  constructor(readonly nativeURL: string) {}

  #enter(name: string, { create }: { create: boolean }, ok: Ok<Entry>, fail: Fail) {
    // The name "refused" fails even when creation is allowed, which lets a test make a chosen step
    // fail.
    if (name === 'refused' || (!create && !this.entries.has(name))) return fail(`no ${name}`);
    if (!this.entries.has(name)) this.entries.set(name, new Entry(`${this.nativeURL}/${name}`));
    return ok(this.entries.get(name)!);
  }
  /**
   * The method is stored unbound, so it has to be called on an entry, as in `folder.getFile(…)`;
   * `this` is then that folder.
   */
  getDirectory = this.#enter;
  getFile = this.#enter;
  createWriter(ok: Ok<object>) {
    const writer = {
      onwriteend: () => undefined,
      truncate: (size: number) => {
        this.text = this.text.slice(0, size);
        setTimeout(() => writer.onwriteend());
      },
      write: async (data: Blob) => {
        const text = await data.text();
        // Without a truncate first, "short" written over "a long receipt" would leave "shortg
        // receipt".
        this.text = text + this.text.slice(text.length);
        writer.onwriteend();
      },
    };
    ok(writer);
  }
  file = (ok: Ok<Blob>) => ok(new Blob([this.text]));
}

describe('FileManagerFeature', () => {
  const root = new Entry('file://root');
  const host = {
    'nativeBridge.file': {},
    LocalFileSystem: { PERSISTENT: 1 },
    requestFileSystem: (_type: number, _size: number, ok: Ok<object>) => ok({ root }),
    resolveLocalFileSystemURL: (url: string, ok: Ok<Entry>, fail: Fail) => {
      const found = url
        .split('/')
        .slice(3)
        .reduce<Entry | undefined>((folder, name) => folder?.entries.get(name), root);
      if (found) ok(found);
      else fail('not found');
    },
  };
  beforeEach(() => {
    vi.spyOn(console, 'debug').mockReturnValue();
    for (const [path, value] of Object.entries(host)) defineAt(window, path, value);
  });
  // Removes the whole `nativeBridge` object instead of the nested `file`, then the other globals
  // by their names.
  afterEach(() => ['nativeBridge', ...Object.keys(host).slice(1)].forEach((path) => removeAt(window, path)));
  const write = (text: string, diskpath = '.one/two/') =>
    firstValueFrom(TestBed.inject(FileManagerFeature).writeFile({ diskpath, fileName: 'a.pdf', fileData: new Blob([text]) }));

  it('writes into new folders, and leaves nothing of a longer file', async () => {
    await write('a long receipt');
    const { data, code } = await write('short');
    expect([code, data.nativeUrl]).toEqual(['200', 'file://root/.one/two/a.pdf']);
    const file = await firstValueFrom(TestBed.inject(FileManagerFeature).convertFileSrcToBlob(data.nativeUrl, 'application/pdf'));
    expect([await file.text(), file.type]).toEqual(['short', 'application/pdf']);
  });

  it('says which step failed', async () => {
    // The step's own message and the plug-in's raw error in `data` must both reach the caller.
    await expect(write('a', 'refused/')).rejects.toEqual({
      code: '500',
      operation: 'write',
      message: '[FILE MANAGER FEATURE] Error creating directories!',
      data: 'no refused',
    });
    await expect(firstValueFrom(TestBed.inject(FileManagerFeature).convertFileSrc('file://root/none'))).rejects.toMatchObject({
      operation: 'convertFileSrc .resolveLocalFileSystemURL',
      data: 'not found',
    });
  });
});
