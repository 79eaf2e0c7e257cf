import { flow, type FlowClass, type FlowNames } from '@framework/flows/flow';
import { finish, on } from '@framework/flows/flow-table';
import { Forward } from '@framework/flows/flow-transition';
import { startNamed } from '@shell/navigation/start-flow-by-name';

/** The flow of a home menu: every entry is the name of a flow, which starts on top. */
export const homeFlow = (names: FlowNames<'main'>): FlowClass<'main'> =>
  class extends flow(names) {
    mainProcess = on({ back: finish() }, startNamed(Forward));
  };
