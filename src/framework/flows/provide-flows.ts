import { type EnvironmentProviders, inject, makeEnvironmentProviders, provideEnvironmentInitializer } from '@angular/core';
import { REMOVE_STYLES_ON_COMPONENT_DESTROY } from '@angular/platform-browser';
import { Router, ROUTES } from '@angular/router';
import { FlowManager } from './flow-manager';
import { FLOW_ROUTER_CONFIG, FlowManagerRouter, type FlowRouterConfig } from './flow-manager-router';
import { flowRoutes } from './flow-routes';
import { GHOST, GhostComponent, GhostFlow } from './ghost';

/** For the root of the app, beside `provideRouter`. */
export const provideFlows = (config?: FlowRouterConfig): EnvironmentProviders =>
  makeEnvironmentProviders([
    { provide: FlowManager, useExisting: FlowManagerRouter },
    config ? { provide: FLOW_ROUTER_CONFIG, useValue: config } : [],
    { provide: ROUTES, multi: true, useFactory: () => [{ path: GHOST, children: flowRoutes([GhostFlow, { index: GhostComponent }]) }] },
    // A destroyed page needs its styles during the leave animation.
    { provide: REMOVE_STYLES_ON_COMPONENT_DESTROY, useValue: false },
    provideEnvironmentInitializer(() => inject(FlowManager).configureDependencies({ router: inject(Router) })),
  ]);
