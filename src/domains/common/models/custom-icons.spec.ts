import { existsSync } from 'node:fs';
import { ZuiIconName, ZuiIllustrationName } from '@kit/foundation/icon/icon-names';
import { CUSTOM_ICONS } from './custom-icons';

it('every icon has its file', () => {
  const kit = Object.values({ ...ZuiIconName, ...ZuiIllustrationName }).map((file) => `assets/obr-icons/${file}.svg`);
  const files = [...kit, ...CUSTOM_ICONS.map(({ url }) => url)];
  expect(files).toHaveLength(215 + 50 + 75);
  expect(files.filter((file) => !existsSync(`src/${file}`))).toEqual([]);
});
