import { type Route } from '@angular/router';
import { type FlowNames } from '@framework/flows/flow';

type Load = NonNullable<Route['loadChildren']>;

/** Every flow at or below the address can be started and ended, and says that it isn't there yet. */
const comingSoon =
  (names: FlowNames): Load =>
  () =>
    import('@features/coming-soon/coming-soon.routes').then((m) => m.comingSoonRoutes(names));

/** The route of a feature, whose flow gives the address. Without `load` the feature isn't built yet. */
export const feature = (names: FlowNames, load = comingSoon(names)): Route => ({
  path: names.moduleName.slice(names.moduleName.lastIndexOf('/') + 1),
  loadChildren: load,
});

/** The home of an area at the area's own address. It stands last, or each neighbour would load it too. */
export const home = (load: Load): Route => ({ path: '', loadChildren: load });
