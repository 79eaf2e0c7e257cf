import { createEnvironmentInjector, EnvironmentInjector, ErrorHandler, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { PdfService } from '@shell/services/pdf-service';
import { Subject } from 'rxjs';
import { receipt } from './receipt';

it('hands each press its own file, nothing after leaving, and a notice in place of what is no PDF', async () => {
  const given: [string, Blob][] = [];
  const service = { download: (pdf: Blob) => given.push(['download', pdf]), share: (pdf: Blob) => given.push(['share', pdf]) };
  const handleError = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: PdfService, useValue: service },
      { provide: ErrorHandler, useValue: { handleError } },
    ],
  });
  const page = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  const answers: Subject<Blob | null>[] = [];
  const document = runInInjectionContext(page, () => receipt(() => answers[answers.push(new Subject()) - 1]));
  // Some bytes may come before the mark.
  const [slow, fast] = [new Blob(['%PDF-1']), new Blob(['\ufeff\n%PDF-2'])];

  document.download();
  document.share();
  answers[1].next(fast);
  answers[0].next(slow);
  for (const wrong of [null, new Blob(), new Blob(['{"message":"Gone"}'])]) {
    document.download();
    answers.at(-1)!.next(wrong);
  }
  await expect.poll(() => handleError).toHaveBeenCalledTimes(3);
  expect(given).toEqual([
    ['share', fast],
    ['download', slow],
  ]);
  document.download();
  page.destroy();
  expect(answers.at(-1)!.observed).toBe(false);
});
