import { unexpected } from '@framework/core/state/failures';

/** Fails for an error or a sign-in page that comes in a document's place. Some bytes may stand before the mark of a PDF. */
export async function onlyPdf(file: Blob | null | undefined): Promise<Blob> {
  if (!file || !(await file.slice(0, 1024).text()).includes('%PDF')) throw unexpected();
  return file;
}
