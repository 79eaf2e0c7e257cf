/*
 * Starts an Angular app so that its state survives the replacement of modules in a running page.
 * The outgoing run writes its state into the tool's `data` object, and the next run finds it in
 * `hot.data`. One way serves standalone apps through a state store, the other leaves saving and
 * restoring to hooks of the root module.
 */
import type { ApplicationRef, Type } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { HotReloadStateStore } from './hot-reload';

interface Data {
  appState?: Readonly<Record<string, unknown>>;
}
/** What a build tool offers that can replace modules in a running page. */
interface Handle {
  readonly hot?: { readonly data?: Data; accept(): void; dispose(step: (data: Data) => void): void };
}
interface Root {
  hmrOnInit?(data: Data): void;
  hmrOnDestroy?(data: Data): void;
}

function prepared({ hot }: Handle) {
  if (!hot) {
    console.error('Hot module reloading is not enabled for the development server.');
    return undefined;
  }
  // The page runs without native plug-ins.
  delete (window as { nativeBridge?: unknown }).nativeBridge;
  hot.accept();
  return hot;
}

export const HotReloadBootstrap = {
  async hmrBootstrapStandalone(handle: Handle, start: () => Promise<ApplicationRef>) {
    const hot = prepared(handle);
    if (!hot) return;
    try {
      const store = (await start()).injector.get(HotReloadStateStore);
      // Registered only after a successful start; the state is read when the module is replaced,
      // not now.
      hot.dispose((data) => (data.appState = store.getState()));
      if (hot.data?.appState) store.setState(hot.data.appState);
    } catch (error) {
      console.error('error', error);
    }
  },

  async hmrBootstrap(handle: Handle, module: Type<Root>) {
    const hot = prepared(handle);
    if (!hot) return;
    const { instance } = await platformBrowser().bootstrapModule(module);
    hot.dispose((data) => instance.hmrOnDestroy?.(data));
    // On a first load there is no saved state, so the hook is not called.
    if (hot.data?.appState) instance.hmrOnInit?.(hot.data);
  },
};
