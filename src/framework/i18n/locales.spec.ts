import { exportLocalesAsFiles } from './locales';

it('the label export offers a file for each language, with a line for each text', () => {
  const files: [string, string][] = [];
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    files.push([this.download, this.href]);
  });
  const common = { cancel: { ar: 'إلغاء', en: 'Cancel #1' }, rate: { en: '1 = {{a}}%\nnow', ar: '[AR] 1' } };
  exportLocalesAsFiles([{ moduleName: 'app', locales: { common, urls: { a: { en: 'https://a.example/?b=c', ar: 'x' } } } }]);
  expect(files.map(([name, address]) => [name, decodeURIComponent(address)])).toEqual([
    ['ar', 'data:text/plain;charset=utf-8,common.cancel=إلغاء\ncommon.rate=[AR] 1\nurls.a=x'],
    ['en', 'data:text/plain;charset=utf-8,common.cancel=Cancel #1\ncommon.rate=1 = {{a}}%\nnow\nurls.a=https://a.example/?b=c'],
  ]);
  expect(files[1][1]).toContain('%231%0Acommon.rate%3D1%20%3D%20');
  expect(document.querySelector('a')).toBeNull();
  vi.restoreAllMocks();
});
