import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import type { Result } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { NativeUtils, PlatformId } from '@native/engine/native-utils';
import { memberAt } from '@native/engine/window';
import { map } from 'rxjs';

export enum CameraDestinationType {
  DATA_URL,
  FILE_URI,
}
export enum CameraSourceType {
  PHOTOLIBRARY,
  CAMERA,
  SAVEDPHOTOALBUM,
}
export enum CameraEncodingType {
  JPEG,
  PNG,
}
export enum CameraDirection {
  BACK,
  FRONT,
}
export enum CameraMediaType {
  PICTURE,
  VIDEO,
  ALLMEDIA,
}

export interface CameraOptions {
  readonly allowEdit?: boolean;
  readonly correctOrientation?: boolean;
  readonly encodingType?: CameraEncodingType;
  /** In percent. */
  readonly quality?: number;
  readonly saveToPhotoAlbum?: boolean;
  /** Each operation sets its own. */
  readonly destinationType?: CameraDestinationType;
  readonly sourceType?: CameraSourceType;
  readonly maxSize?: number;
  readonly cameraDirection?: CameraDirection;
  readonly mediaType?: CameraMediaType;
}

const picture = (destinationType: CameraDestinationType, words: string, read = (answer: string) => answer) =>
  call('getPicture', (ok, fail, options: CameraOptions) => [ok, fail, { ...options, destinationType }], {
    answer: (answer: string, operation): Omit<Result<string>, 'message'> => ({ code: '200', operation, data: read(answer) }),
    log: { started: `getting picture as ${words}..`, done: `picture got successfully as ${words}` },
  });

/** Takes pictures, or lets the customer choose one. */
@Injectable({ providedIn: 'root' })
export class CameraService extends nativeFeature('window.navigator.camera', '[CAMERA FEATURE]', {
  /** Answers the file's address. */
  getPicture: picture(CameraDestinationType.FILE_URI, 'URI'),
  /** Answers the picture as a data URL. */
  getPictureBase64: picture(CameraDestinationType.DATA_URL, 'base 64', (data) =>
    data.startsWith('data:') ? data : `data:image/jpeg;base64,${data}`,
  ),
  cleanUpCamera: call('cleanup', undefined, {
    answer: (_, operation): NativeOperationResult => ({ code: '200', operation, data: {} }),
    log: { started: 'Removing temporary files from camera shots..' },
  }),
  requestPermissions: call('requestPermissions', undefined, { log: { started: 'Calling requestPermissions' } }),
}) {
  readonly #platform = inject(NativeUtils);

  /** Answers an address of the file that this page may load. */
  getPictureURI(options: CameraOptions) {
    return this.getPicture(options).pipe(map((answer) => ({ ...answer, data: this.#loadable(answer.data) })));
  }

  #loadable(address: string): string {
    if (this.#platform.getPlatformId() !== PlatformId.IOS) return address;
    const webView = memberAt(this.window, 'WebView') as { convertFileSrc?(address: string): string } | undefined;
    return webView?.convertFileSrc?.(address) ?? address;
  }
}
