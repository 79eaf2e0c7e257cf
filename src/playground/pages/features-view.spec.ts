/*
 * Checks that a downloaded document is written and then shared, and that a failed answer is
 * neither written nor shared but logged as one error.
 */
import { TestBed } from '@angular/core/testing';
import { ShareFeature } from '@native/apps/share';
import { FileManagerFeature } from '@native/storage/file-manager';
import { of } from 'rxjs';
import { FeaturesViewComponent } from './features-view';

it.each([
  ['stores and shares a document', new Response('%PDF'), [['.kvbtbn/temp/temp.pdf']], 0],
  ['keeps no error page, and says so once', new Response('Not here', { status: 404 }), [], 1],
])('%s', async (_, answer, shared, errors) => {
  // Joins folder and file name, which is where the expected '.kvbtbn/temp/temp.pdf' comes from.
  const writeFile = vi.fn(({ diskpath, fileName }) => of({ data: { nativeUrl: diskpath + fileName } }));
  const share = vi.fn(({ files }: { files: string[] }) => of(files));
  TestBed.configureTestingModule({
    providers: [
      { provide: FileManagerFeature, useValue: { writeFile } },
      { provide: ShareFeature, useValue: { share } },
    ],
  });
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(answer);
  vi.spyOn(console, 'debug').mockReturnValue();
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // Awaiting the download is enough: the stubs emit synchronously through of, so writing and
  // sharing are over by then.
  await TestBed.createComponent(FeaturesViewComponent).componentInstance.downloadFile('sample.pdf');
  expect([writeFile.mock.calls.length, share.mock.calls.map(([{ files }]) => files), error.mock.calls.length]).toEqual([
    shared.length,
    shared,
    errors,
  ]);
  vi.restoreAllMocks();
});
