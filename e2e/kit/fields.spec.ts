/*
 * Types, taps, composes and pastes into the form fields of the kit and checks what they make of
 * it, in both languages. The tests enter text the way a phone does, because much of the behaviour
 * depends on where the caret lands and on when a field tidies its value. Each test opens its own
 * sample and shares no state with the others.
 */
import { needsBuild } from '../support/fresh-build.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

needsBuild('kit');

inBothLanguages((language) => {
  const open = (sample: string) => `/kit/index.html#/${sample}?language=${language}`;

  test('a code is typed box by box', async ({ page }) => {
    await page.goto(open('codes'));
    const field = page.locator('zui-pin-code-field').first();
    const boxes = field.getByRole('textbox');
    const digits = () => boxes.evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).value).join(''));
    await boxes.first().tap();
    // The letter is dropped and the Arabic digit becomes a Latin one, so four keys leave 123.
    await page.keyboard.type('1x2٣');
    await expect.poll(digits).toBe('123');
    await page.keyboard.press('Backspace');
    await expect.poll(digits).toBe('12');
    await page.keyboard.type('78');
    await expect.poll(digits).toBe('1278');
    await expect(boxes.last()).not.toBeFocused();
    // A tap on a filled box empties it and those behind it: of 1278 the 1 remains.
    await boxes.nth(1).tap();
    await expect.poll(digits).toBe('1');
    await expect(boxes.nth(1)).toBeFocused();
    // The first digit stands on the left in Arabic too.
    const [first, last] = [await boxes.first().boundingBox(), await boxes.last().boundingBox()];
    expect(first!.x).toBeLessThan(last!.x);
    // An iPhone zooms into smaller text.
    await page.evaluate(() => document.documentElement.style.setProperty('font-size', '12px'));
    await expect(boxes.first()).toHaveCSS('font-size', '16px');
  });

  test('a word that the keyboard composes is put in once, and a tap beside the last line leads behind it', async ({ page }) => {
    // Composition can not be produced with ordinary key presses, so it goes through the DevTools
    // protocol, which ties this test to Chromium.
    const keyboard = await page.context().newCDPSession(page);
    const compose = async (...steps: string[]) => {
      for (const text of steps)
        await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
    };
    await page.goto(open('text-fields'));
    const [code, expiry] = [page.locator('.number--masked input'), page.getByPlaceholder('MM/YY')];
    await code.tap();
    // The composed text grows to seven digits and shrinks to five, as with a correction on the
    // keyboard. It must be left alone meanwhile, and turns into Latin digits once the field is
    // left.
    await compose('١', '١٢', '١٢٣', '١٢٣٤٥٦٧', '١٢٣٤٥٦', '١٢٣٤٥');
    await expect(code).toHaveValue('١٢٣٤٥');
    await expiry.tap();
    await expect(code).toHaveValue('12345');
    await compose('1', '12', '123', '1234');
    // This commits the composed text. A field that had already taken in 1234 during the
    // composition would now hold it twice.
    await keyboard.send('Input.insertText', { text: '1234' });
    await expect(expiry).toHaveValue('12/34');

    // Whichever way text and page run.
    const note = page.locator('textarea');
    for (const text of ['It counted\nand stopped', 'عد النقود\nثم توقف']) {
      await note.fill(text);
      // The field is left first, so that the tap has to place the caret anew. For the English text
      // it must land at 22: ten characters, the line break and eleven more.
      await note.blur();
      await note.tap();
      expect(await note.evaluate((area: HTMLTextAreaElement) => area.selectionEnd)).toBe(text.length);
    }
  });

  test('an amount is edited in the middle and pasted', async ({ page }) => {
    await page.goto(open('amounts'));
    const amount = page.locator('zui-number-field input').first();
    await amount.tap();
    await page.keyboard.type('1٥00.5');
    await page.keyboard.press('Home');
    await page.keyboard.press('ArrowRight');
    // The caret stands behind the 1 of 1500.5, so 2 and 3 go in there and give 123500.5. A field
    // that moved the caret while dropping the x would misplace the 3.
    await page.keyboard.type('2x3');
    await expect(amount).toHaveValue('123500.5');
    await page.keyboard.press('Tab');
    await expect(amount).toHaveValue(language === 'ar' ? '123,500.50 SAR' : 'SAR 123,500.50');
    await amount.tap();
    await amount.selectText();
    // Currency and comma are removed and the third decimal is cut off, not rounded, which would
    // give 4321.99.
    await page.keyboard.insertText('SAR 4,321.987');
    await expect(amount).toHaveValue('4321.98');
    await page.keyboard.press('Tab');

    // A tap beside the number leads behind it, also where it stands at the right.
    const plain = page.locator('zui-number-range-field input').first();
    await plain.fill('400');
    await page.keyboard.press('Tab');
    await expect(plain).toHaveValue('400.00');
    await plain.tap();
    // With the caret at the end, 400.00 becomes 400.0 and then 400.05. Anywhere else another digit
    // would go.
    await page.keyboard.press('Backspace');
    await page.keyboard.type('5');
    await expect(plain).toHaveValue('400.05');
  });

  test('the same file is picked twice', async ({ page }) => {
    await page.goto(open('files-and-dropdowns'));
    const field = page.locator('zui-file-upload-field');
    const file = { name: 'id.png', mimeType: 'image/png', buffer: Buffer.from('x') };
    const pick = async () => {
      // The wait begins before the tap and is awaited after it, or the chooser could open
      // unnoticed.
      const chooser = page.waitForEvent('filechooser');
      await field.locator('.zui-form-field__field').tap({ force: true });
      await (await chooser).setFiles(file);
    };
    await pick();
    await expect(field).toContainText('id.png');
    await page.getByRole('button', { name: 'Reset' }).tap();
    await expect(field).not.toContainText('id.png');
    // A browser reports no change when an input gets the file it already holds, so this works only
    // if the first choice was cleared from the input.
    await pick();
    await expect(field).toContainText('id.png');
  });
});
