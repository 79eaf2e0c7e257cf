import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';
import { memberAt } from '@native/engine/window';

/** Some phones have another plug-in for this, which then does it. */
const ALTERNATIVE = 'window.CertificatePinningAlternative';

/** Tells when a server isn't the one that it claims to be. */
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
