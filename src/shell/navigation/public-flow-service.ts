import { ErrorHandler, inject, Injectable } from '@angular/core';
import { FlowManager } from '@framework/flows/flow-manager';
import { Fade } from '@framework/flows/flow-transition';
import { PublicAuthFlowNames } from './public-flow-names';

const { moduleName, flowName } = PublicAuthFlowNames.publicAuth;

@Injectable({ providedIn: 'root' })
export class PublicFlowService {
  readonly #flowManager = inject(FlowManager);
  readonly #errors = inject(ErrorHandler);
  #returning?: Promise<void>;

  /** Ends every flow and starts the login. A second call while this goes on joins the first. */
  backToLogin(): Promise<void> {
    return (this.#returning ??= this.#start().finally(() => (this.#returning = undefined)));
  }

  async #start(): Promise<void> {
    // A flow that fails to clean up must not keep the customer's screen open.
    await this.#flowManager.resetFlowStack().catch((error: unknown) => this.#errors.handleError(error));
    const start = () => this.#flowManager.startFlow(moduleName, flowName, {}, { extras: { transition: Fade } });
    await start();
    // After a hot reload the flow manager skips the first start (`FIRST_FLOW`).
    if (!this.#flowManager.flowStack.length) await start();
  }
}
