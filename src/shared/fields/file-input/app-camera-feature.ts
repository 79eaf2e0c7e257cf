import { inject, Injectable } from '@angular/core';
import { FileDocument } from '@framework/core/util/file-document';
import {
  CameraDestinationType,
  CameraDirection,
  CameraEncodingType,
  CameraMediaType,
  type CameraOptions,
  CameraService,
  CameraSourceType,
} from '@native/media/camera';
import { firstValueFrom } from 'rxjs';

const usual: CameraOptions = {
  allowEdit: false,
  correctOrientation: true,
  encodingType: CameraEncodingType.JPEG,
  quality: 50,
  saveToPhotoAlbum: false,
  destinationType: CameraDestinationType.DATA_URL,
  maxSize: 500,
  cameraDirection: CameraDirection.BACK,
  mediaType: CameraMediaType.ALLMEDIA,
};

/** Pictures from the phone's camera and gallery, as files. */
@Injectable({ providedIn: 'root' })
export class AppCameraFeature {
  readonly #camera = inject(CameraService);

  /** Nothing when the camera brought none. */
  async getPictureBase64(sourceType = CameraSourceType.CAMERA, preferences: CameraOptions = {}): Promise<FileDocument | undefined> {
    this.#camera.cleanUpCamera().subscribe({ error: (error) => console.debug('Earlier shots are still there.', error) });
    const { data } = await firstValueFrom(this.#camera.getPictureBase64({ ...usual, sourceType, ...preferences }));
    return data ? Object.assign(new FileDocument(data), { file: this.appConvertBase64ToBlob(data) as File }) : undefined;
  }

  appConvertBase64ToBlob(dataUrl: string): Blob {
    const comma = dataUrl.indexOf(',');
    const [head, data] = [dataUrl.slice(0, comma), dataUrl.slice(comma + 1)];
    const text = head.includes('base64') ? atob(data) : decodeURIComponent(data);
    return new Blob([Uint8Array.from(text, (letter) => letter.charCodeAt(0))], { type: /:(.*?)(;|$)/.exec(head)?.[1] });
  }
}
