import { flow } from '@framework/flows/flow';
import { on, step } from '@framework/flows/flow-table';
import { Forward } from '@framework/flows/flow-transition';
import { PlaygroundFlowNames } from '@shell/navigation/public-flow-names';

const names = PlaygroundFlowNames.playground;
/** Every page leads to every other. */
const toAnyPage = on(Object.fromEntries(names.steps.map((name) => [name, step(name, Forward)])));

export class PlaygroundFlow extends flow(names) {
  componentsHtmlProcess = toAnyPage;
  componentsAppProcess = toAnyPage;
  layoutsProcess = toAnyPage;
  componentsPlaygroundProcess = toAnyPage;
  nativeProcess = toAnyPage;
}
