/*
 * Checks that the kind comes from the data address, or from the file's own type when a file is
 * set.
 */
import { FileDocument } from './file-document';

describe('FileDocument', () => {
  it.each([
    ['data:image/png;base64,AAAA', undefined, 'IMAGE'],
    ['data:application/pdf;base64,AAAA', undefined, 'PDF'],
    ['data:text/plain;base64,AAAA', undefined, 'OTHER'],
    ['', new File([], 'a.pdf', { type: 'application/pdf' }), 'PDF'],
  ])('%s is of its kind', (content, file, type) => {
    expect(Object.assign(new FileDocument(content), { file }).type).toBe(type);
  });
});
