// The whole app, with handles for the steps to which nothing leads yet.
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { PublicOnboardingFlowNames } from '@shell/navigation/public-flow-names';
import { start } from '../../src/app/start';

export async function bootstrap() {
  const { injector } = await start();
  const { moduleName, flowName } = PublicOnboardingFlowNames.publicOnboarding;
  Object.assign(window, {
    openProducts: () => injector.get(FlowManager).startFlow(moduleName, flowName),
    sendEvent: (name: string) => injector.get(FlowFacade).sendEvent({ name }),
  });
}
