import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { type FileDocument } from '@framework/core/util/file-document';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { DeviceFeature } from '@native/device/device';
import { CameraService, CameraSourceType } from '@native/media/camera';
import { EMPTY, of, throwError } from 'rxjs';
import { AppCameraFeature } from './app-camera-feature';
import { FileInputAsyncComponent } from './file-input-async';

const PICTURE = `data:image/png;base64,${btoa('picture')}`;
const getPictureBase64 = vi.fn();
const danger = vi.fn();

@Component({
  imports: [FileInputAsyncComponent],
  template: `<ravo-file-input-async
    internalId="avatar"
    [canUpload]="canUpload"
    [accept]="accept"
    [maxFileSize]="maxFileSize"
    [optimizeImages]="{ maxSizeBytes: 9 }"
    (fileInputClicked)="events.push('pressed')"
    (change)="take($event)"
    >Me</ravo-file-input-async
  >`,
})
class Screen {
  canUpload = true;
  accept = 'image/*';
  maxFileSize?: number;
  readonly events: unknown[] = [];
  take({ file, size }: FileDocument) {
    this.events.push([file?.type, size]);
  }
}

/** What follows a press: the sheet, the browser's chooser, or an event. */
async function press(platform: string | undefined, screen: Partial<Screen> = {}) {
  const device = { getPlatform: () => (platform ? of(platform) : throwError(() => 'no plug-in')) };
  const camera = { cleanUpCamera: () => EMPTY, getPictureBase64 };
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideObrTranslate(),
      { provide: DeviceFeature, useValue: device },
      { provide: CameraService, useValue: camera },
      { provide: ZuiNotificationService, useValue: { danger } },
    ],
  });
  const fixture = TestBed.createComponent(Screen);
  const { events } = Object.assign(fixture.componentInstance, screen);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  page.querySelector('#avatar-fileUpload')!.addEventListener('click', () => events.push('chooser'));
  page.querySelector<HTMLElement>('.zui-press')!.click();
  await fixture.whenStable();
  const entries = () => [...document.querySelectorAll<HTMLElement>('zui-hub zui-button button')];
  if (entries().length) events.push(`sheet of ${entries().length}`);
  const choose = async (i: number) => {
    entries()[i].click();
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { events, choose };
}
afterEach(() => document.querySelector('.cdk-overlay-container')?.remove());

it.each<[string | undefined, Partial<Screen>, string]>([
  ['Android', {}, 'sheet of 3'],
  ['iOS', {}, 'chooser'],
  [undefined, {}, 'chooser'],
  ['Android', { accept: 'application/pdf' }, 'chooser'],
  ['Android', { canUpload: false }, 'pressed'],
])('on %s with %j a press opens: %s', async (platform, screen, opened) => {
  expect((await press(platform, screen)).events).toEqual([opened]);
});

it('hands over a picture of the camera', async () => {
  getPictureBase64.mockReturnValueOnce(of({ data: PICTURE }));
  const { events, choose } = await press('Android', { maxFileSize: 7 });
  await choose(0);
  expect(events.slice(1)).toEqual([['image/png', 7]]);
  expect(getPictureBase64).toHaveBeenCalledWith(expect.objectContaining({ sourceType: CameraSourceType.CAMERA, maxSize: 9, quality: 50 }));
});

it('says nothing if no picture was taken', async () => {
  getPictureBase64.mockReturnValueOnce(throwError(() => 'cancelled'));
  const { events, choose } = await press('Android');
  await choose(1);
  expect([events.length, danger.mock.calls]).toEqual([1, []]);
});

it('refuses one that is too large', async () => {
  getPictureBase64.mockReturnValueOnce(of({ data: PICTURE }));
  const { events, choose } = await press('Android', { maxFileSize: 6 });
  await choose(0);
  expect([events.length, danger.mock.calls.length]).toEqual([1, 1]);
});

it('says that a file is of another type', async () => {
  await press('iOS');
  const chooser = document.querySelector('#avatar-fileUpload')!;
  Object.defineProperty(chooser, 'files', { value: [new File(['text'], 'a.txt', { type: 'text/plain' })] });
  chooser.dispatchEvent(new Event('change'));
  await expect.poll(() => document.body.textContent).toContain('error-file-accept');
});

it('reads what is percent-encoded', async () => {
  TestBed.configureTestingModule({ providers: [{ provide: CameraService, useValue: {} }] });
  const blob = TestBed.inject(AppCameraFeature).appConvertBase64ToBlob('data:text/plain;charset=UTF-8,a%20b');
  expect([blob.type, await blob.text()]).toEqual(['text/plain', 'a b']);
});
