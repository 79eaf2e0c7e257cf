import { FileManagerFeature } from '../file-manager';
import { FileOpenerFeature } from '../file-opener';
import { answer, byHand, mock, outcomeOf } from './mock';

/** The wrapper answers by itself while mocks are on. */
export const fileManager = mock(FileManagerFeature, '', {});

export const fileOpener = mock(
  FileOpenerFeature,
  'FileOpenerService',
  {
    open: byHand((configured, _url, _type, callbacks: { success: () => void; error: () => void }) =>
      answer(outcomeOf(configured), callbacks.success, callbacks.error),
    ),
  },
  { log: () => '[FILE OPENER FEATURE] file opened successfully' },
);
