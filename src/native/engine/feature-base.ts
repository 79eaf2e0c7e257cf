import { inject } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import type { Observable, TeardownLogic } from 'rxjs';
import { type Emitter, ObservableFactoryService } from './observable-factory';
import { defineAt, memberAt, removeAt, WINDOW } from './window';

/** The answers that mocks are to give, by the key of the wrapper and the plug-in's method. */
export type MockAnswers = Readonly<Record<string, Readonly<Record<string, unknown>> | undefined>>;
type MockMaker = (feature: NativeFeatureBase<unknown>, answers: MockAnswers) => unknown;

const mockMakers = new WeakMap<object, MockMaker>();
/** A mock registers itself here, so that no wrapper imports its mock and the shipped build holds none. */
export const setMock = (feature: object, maker: MockMaker) => void mockMakers.set(feature, maker);

export const notSupported = (message: string): NativeOperationResult => ({ code: '403', operation: 'isSupported', message });

/** What all wrappers share: whether their plug-in is there, and its replacement by a mock. */
export abstract class NativeFeatureBase<Supported = boolean> {
  readonly window = inject(WINDOW);
  protected readonly observableFactoryService = inject(ObservableFactoryService);

  pristineFeature: unknown = {};
  hasBackupPristineFeature = false;
  /** The shortest prefix of the path that didn't exist: what the restore removes again. */
  backupMockPathToErae?: string;

  constructor(public objectWindowMockPath: string) {}

  abstract isSupported(): Supported;

  /** Looked up at each call: the phone publishes it late, and mocks replace it. */
  protected get plugin(): unknown {
    return memberAt(this.window, this.objectWindowMockPath);
  }

  protected hasPlugin(): boolean {
    return !!this.plugin;
  }

  protected ensureSupportSync(action: () => TeardownLogic, observer: Emitter<never>): TeardownLogic {
    return this.hasPlugin() ? action() : this.throwFeatureNotSupported(observer);
  }

  /** For operations written by hand. What `action` returns is the stream's teardown, so it must not return a plug-in's result. */
  protected ask<T>(action: (observer: Emitter<T>) => TeardownLogic): Observable<T> {
    return this.observableFactoryService.createObservable<T>((observer) => this.ensureSupportSync(() => action(observer), observer));
  }

  protected throwFeatureNotSupported(observer: Emitter<never>): void {
    observer.error(notSupported(`Feature ${this.objectWindowMockPath} is not supported`));
  }

  areMocksActivated(): boolean {
    return this.hasBackupPristineFeature;
  }

  activateMock(answers: MockAnswers = {}): void {
    const maker = mockMakers.get(this.constructor);
    if (!maker) throw new Error(`The mock of ${this.objectWindowMockPath} isn't loaded.`);
    this.overwriteFeatureByMock(maker(this, answers));
  }

  deactivateMock(): void {
    this.restorePristineFeature();
  }

  protected overwriteFeatureByMock(mock: unknown): void {
    this.backupPristineFeature();
    defineAt(this.window, this.objectWindowMockPath, mock);
  }

  protected restorePristineFeature(): void {
    if (!this.hasBackupPristineFeature) return;
    const path = this.backupMockPathToErae ?? this.objectWindowMockPath;
    removeAt(this.window, path);
    // A getter of the browser's own sits on the prototype, and is back already.
    if (!this.backupMockPathToErae && memberAt(this.window, path) !== this.pristineFeature) {
      defineAt(this.window, path, this.pristineFeature);
    }
    this.hasBackupPristineFeature = false;
    this.backupMockPathToErae = undefined;
    this.pristineFeature = {};
  }

  /** Only the first backup counts: a second one would save the mock. */
  backupPristineFeature(): void {
    if (this.hasBackupPristineFeature) return;
    this.hasBackupPristineFeature = true;
    const names = this.objectWindowMockPath.split('.');
    const paths = names.map((_, i) => names.slice(0, i + 1).join('.'));
    this.backupMockPathToErae = paths.find((path) => !memberAt(this.window, path));
    if (!this.backupMockPathToErae) this.pristineFeature = memberAt(this.window, this.objectWindowMockPath);
  }
}
