import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';
import { memberAt } from '@native/engine/window';

/** A container may have this plug-in in place of the standard one. Where both exist, this one is used. */
const ALTERNATIVE = 'window.CertificatePinningAlternative';

/** Reports a server whose certificate doesn't match the pinned one. */
@Injectable({ providedIn: 'root' })
export class CertificatePinningService extends nativeFeature('window.CertificatePinning', '', {
  /** The callback gets the plug-in's report of each failure. */
  setCallbackCertificatePinningError: direct('setCallbackCertificatePinningError', only<(report: unknown) => void>, {
    answer: done('Success setting the Certificate Pinning Error Callback'),
  }),
}) {
  protected override get plugin() {
    return memberAt(this.window, ALTERNATIVE) ?? super.plugin;
  }
}
