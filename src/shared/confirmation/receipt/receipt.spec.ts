import { createEnvironmentInjector, EnvironmentInjector, ErrorHandler, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { PdfService } from '@shell/services/pdf-service';
import { Subject } from 'rxjs';
import { receipt } from './receipt';

it('hands each press its own file, nothing after leaving, and a notice in place of one without bytes', async () => {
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
  const [slow, fast] = [new Blob(['1']), new Blob(['2'])];

  document.download();
  document.share();
  answers[1].next(fast);
  answers[0].next(slow);
  document.share();
  answers[2].next(null);
  document.download();
  answers[3].next(new Blob());
  document.download();
  page.destroy();
  answers[4].next(slow);
  expect(given).toEqual([
    ['share', fast],
    ['download', slow],
  ]);
  await expect.poll(() => handleError).toHaveBeenCalledTimes(2);
});
