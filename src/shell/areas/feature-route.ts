import { type LoadChildren, type Route } from '@angular/router';
import { type FlowNames } from '@framework/flows/flow';

/** The route of a feature, whose flow gives the address. */
export const feature = ({ moduleName }: FlowNames, load: LoadChildren): Route => ({
  path: moduleName.slice(moduleName.lastIndexOf('/') + 1),
  loadChildren: load,
});

/** The home of an area at the area's own address. It stands last, or each neighbour would load it too. */
export const home = (load: LoadChildren): Route => ({ path: '', loadChildren: load });
