import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';

/** Web addresses that open the app. */
@Injectable({ providedIn: 'root' })
export class AppLinksService extends nativeFeature('window.AppLinks', '', {
  setAppLinksCallbackListener: direct('setAppLinksCallbackListener', only<(link: unknown) => void>, {
    answer: done('Success setting the app links callback'),
  }),
}) {}
