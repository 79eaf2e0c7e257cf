import { inject, provideEnvironmentInitializer, type Type } from '@angular/core';
import { type CanActivateFn, Router, type Route, type Routes } from '@angular/router';
import { type FlowClass } from './flow';
import type { FlowBase } from './flow-base';
import { FlowManager } from './flow-manager';
import { ModuleVisit } from './flow-manager-router';

/** A page that few visit is fetched with its first visit: `{ loadComponent: () => import('./terms').then((m) => m.Terms) }`. */
type Page = Type<unknown> | Pick<Route, 'loadComponent' | 'data'>;
type Pages<S extends string> = Readonly<Record<S, Page>>;
/** A handler whose name is that of no step would never be called. */
type Stray<F, S extends string> = F extends new () => infer I ? Exclude<Extract<keyof I, `${string}Process`>, `${S}Process`> : never;
type FlowPages<F> =
  F extends FlowClass<infer S> ? ([Stray<F, S>] extends [never] ? readonly [F, Pages<S>] : `${Stray<F, S>} belongs to no step`) : never;

/** The engine navigates here only to load the module. Cancelling keeps the current page until the flow shows its first step. */
const turnBack: CanActivateFn = () => {
  const visit = inject(Router).currentNavigation()?.extras.info;
  if (visit instanceof ModuleVisit) visit.reached = true;
  return false;
};

/**
 * The routes of a feature: its flows, each with the page of every step. The first flow gives the address at which the feature
 * is mounted; those of other modules lie below it. The flows are registered when the feature is loaded.
 *
 *     export const TransfersKvbModule = flowRoutes([TransfersKvbFlow, { main: KvbMain, from: KvbFrom, … }]);
 */
export function flowRoutes<const F extends readonly FlowClass[]>(...flows: { [K in keyof F]: FlowPages<F[K]> }): Routes {
  const given = flows as unknown as readonly (readonly [FlowClass, Pages<string>])[];
  const mount = given[0][0].names.moduleName;
  const modules = [...new Set(given.map(([flow]) => flow.names.moduleName))].map(
    (module) => [module, given.filter(([flow]) => flow.names.moduleName === module)] as const,
  );
  const routes: Route[] = modules.map(([module, members]) => ({
    path: module.slice(mount.length + 1),
    children: [
      ...members.flatMap(([{ names }, pages]) =>
        Object.entries(pages).map(([step, page]) => ({
          path: `${names.flowName}-${step}`,
          ...(typeof page === 'function' ? { component: page } : page),
        })),
      ),
      { path: '', pathMatch: 'full', canActivate: [turnBack], children: [] },
    ],
  }));
  const register = () => {
    const manager = inject(FlowManager);
    for (const [module, members] of modules)
      manager.registerFlows(
        members.map(([flow]) => inject<FlowBase>(flow)),
        module,
      );
  };
  return [{ path: '', providers: [given.map(([flow]) => flow), provideEnvironmentInitializer(register)], children: routes }];
}
