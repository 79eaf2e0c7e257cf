import { Injectable } from '@angular/core';
import { nothing, type Result } from '@native/engine/answers';
import { call, errorFirst, nativeFeature } from '@native/engine/feature';

export enum QrScannerCamera {
  BACK,
  FRONT,
}
export interface QrScannerStatus {
  readonly authorized: boolean;
  readonly canChangeCamera: boolean;
  readonly canEnableLight: boolean;
  readonly canOpenSettings: boolean;
  readonly currentCamera: QrScannerCamera;
  readonly denied: boolean;
  readonly lightEnabled: boolean;
  readonly prepared: boolean;
  readonly previewing: boolean;
  readonly restricted: boolean;
  readonly scanning: boolean;
  /** The camera's picture stands behind the page. */
  readonly showing: boolean;
}
interface QrError {
  readonly code: number;
  readonly _message: string;
}

const NOT_RECOMMENDED = 'cancelScan is not recommended, use destroy instead';
/** Where the scanner has neither an error nor a value, the stream ends without an answer. */
const told = <T>(action: string, message: string, counts: (value: T) => boolean = Boolean) => ({
  answer: (data: T, operation: string): Result<T> | typeof nothing => (counts(data) ? { code: '200', data, message, operation } : nothing),
  failure: (error: unknown, operation: string) => {
    const { code, _message: message } = error as QrError;
    return { data: error, message, code: String(code), operation };
  },
  log: { started: action, done: `SUCCESS ${action}`, failed: `ERROR ${action}` },
});
const asks =
  <T = QrScannerStatus>() =>
  <const M extends string>(method: M, message: string, counts?: (value: T) => boolean) =>
    call(method, (ok, fail) => [errorFirst(ok, fail)], told<T>(method, message, counts));
const ask = asks();
/** Methods whose callback gets only the status. An argument follows the callback. */
const status = <const M extends string>(method: M, message: string) =>
  call(method, (ok, _fail, ...given: unknown[]) => [ok, ...given], told<QrScannerStatus>(method, message));

/** Reads QR codes: `prepare`, then `show` and `scan`, at the end `destroy`. */
@Injectable({ providedIn: 'root' })
export class QrScannerService extends nativeFeature('QRScanner', '[QR SCANNER FEATURE]:', {
  prepare: ask(
    'prepare',
    'QR Scanner prepared(you have camera access and the scanner is initialized) and got Status',
    (status) => status?.authorized,
  ),
  scan: asks<string>()('scan', 'Image processed'),
  scanFromLibrary: asks<string>()('scanFromLibrary', 'Image processed from Library'),
  enableLight: ask('enableLight', 'Enabled device light'),
  disableLight: ask('disableLight', 'Disabled device light'),
  useCamera: call('useCamera', (ok, fail, camera: QrScannerCamera) => [camera, errorFirst(ok, fail)], {
    ...told<QrScannerStatus>('useCamera', ''),
    answer: (data: QrScannerStatus, operation, camera: QrScannerCamera) =>
      told<QrScannerStatus>('useCamera', `Changed camera to ${camera === QrScannerCamera.BACK ? 'BACK' : 'FRONT'}`).answer(data, operation),
  }),
  useFrontCamera: ask('useFrontCamera', 'Now you are using the FRONT camera'),
  useBackCamera: ask('useBackCamera', 'Now you are using the BACK camera'),
  openSettings: ask('openSettings', 'Opened App Settings'),
  destroy: status('destroy', 'QRScanner destroyed'),
  getStatus: status('getStatus', 'QRScanner got status'),
  pausePreview: status('pausePreview', 'QRScanner paused preview and got status'),
  resumePreview: status('resumePreview', 'QRScanner resumed preview and got status'),
  show: status('show', 'QRScanner showing camera capturing and got status'),
  hide: status('hide', 'QRScanner hiding camera capturing and got status'),
  cancelScan: {
    ...status('cancelScan', 'QRScanner cancelled the scan and got status'),
    log: { started: NOT_RECOMMENDED, done: NOT_RECOMMENDED },
  },
}) {}
