import { randomUUID } from 'node:crypto';
import { createContext, runInContext, type Script } from 'node:vm';
import { Border, type World } from './border';
import type { App } from './device';
import * as expoClasses from './expoClasses';
import { becomeHermes } from './hermes';
import { ModuleDoors } from './moduleDoors';
import type { NativeModules } from './modules';
import { Reanimated } from './reanimated';
import { Renderer } from './renderer';
import { Scheduler } from './scheduler';
import { Timers } from './timers';
import { UiThread } from './uiThread';
import { viewConfigOf } from './views';

/** What React Native's start leaves in the app's world for the native side to call. */
interface AppWorld extends World {
  RN$AppRegistry: {
    runApplication(name: string, parameters: object): void;
    startHeadlessTask(id: number, name: string, data: object): void;
  };
}
type Emitter = { emit(event: string, ...payload: unknown[]): void };

const FRAME_MS = 16;

export interface RunRecords {
  /** Whatever nobody caught, on either thread. */
  errors: Error[];
  /** What the app asked of native modules. */
  calls: { name: string; args: unknown[] }[];
}

/** One run of the app, from its start until Android or the user ends it. */
export class AppRun implements App {
  readonly renderer: Renderer;
  private readonly reanimated = new Reanimated();
  readonly uiThread: UiThread;
  private readonly context = createContext({});
  private readonly world = runInContext('globalThis', this.context) as AppWorld;
  private readonly timers = new Timers();
  private readonly scheduler = new Scheduler((run) => this.guard(run));
  private readonly border: Border;
  private readonly doors: ModuleDoors;
  private readonly callable = new Map<string, () => unknown>();
  private readonly endings: (() => void)[] = [];
  private isOver = false;

  constructor(
    modules: NativeModules,
    private readonly records: RunRecords,
  ) {
    this.border = new Border({
      world: this.world,
      guard: this.guard,
      note: (name, args) => records.calls.push({ name, args }),
    });
    this.doors = new ModuleDoors(modules, this.border, this.fail);
    this.renderer = new Renderer({
      border: this.border,
      guard: this.guard,
      nextFrame: (run) => this.start(run, 0),
    });
    becomeHermes(this.world);
    this.installGlobals();
    this.renderer.installIn(this.world);
    this.uiThread = new UiThread(this.world as never, {
      guard: this.guard,
      fail: this.fail,
      start: (work, ms) => this.start(work, ms),
    });
    Object.assign(this.world, {
      __reanimatedModuleProxy: this.reanimated.proxy,
      NitroModulesProxy: this.border.toApp({
        ...modules.Nitro,
        hasHybridObject: () => true,
        isHybridObject: () => false,
      }),
    });
  }

  begin(bundle: Script): void {
    this.load(bundle);
    this.guard(() => {
      this.world.RN$AppRegistry.runApplication('main', {
        rootTag: 1,
        initialProps: {},
        fabric: true,
        concurrentRoot: true,
      });
    });
  }

  /** Runs the app's code, without any screen. */
  load(bundle: Script): void {
    this.guard(() => bundle.runInContext(this.context));
  }

  /** Work that needs no screen; the app says by its id when that is done. */
  startTask(id: number, name: string, data: object): void {
    this.guard(() =>
      this.world.RN$AppRegistry.startHeadlessTask(id, name, this.border.toApp(data) as object),
    );
  }

  /** A global of the app, for those who measure it. */
  read(name: string): unknown {
    return Reflect.get(this.world, name);
  }

  /** Whether React has nothing left to do. */
  get isIdle(): boolean {
    return this.scheduler.isIdle;
  }

  hear(event: string, ...payload: unknown[]): void {
    const emitter = this.callable.get('RCTDeviceEventEmitter')?.() as Emitter | undefined;
    this.guard(() => emitter?.emit(event, ...payload.map((part) => this.border.toApp(part))));
  }

  /** An event of one of Expo's modules. */
  report(module: string, event: string, payload: unknown): void {
    this.guard(() => this.doors.report(module, event, payload));
  }

  /** An event that worklets on the second thread wait for. */
  tellWorklets(eventName: string, payload: object): void {
    for (const worklet of this.reanimated.handlersOf(eventName)) {
      this.uiThread.run(worklet, performance.now(), this.uiThread.copy({ ...payload, eventName }));
    }
  }

  start(run: () => void, ms: number): number {
    return this.timers.start(() => this.guard(run), ms);
  }

  stop(id: number): void {
    this.timers.stop(id);
  }

  pause(): void {
    this.timers.pause();
  }

  resume(): void {
    this.timers.resume();
  }

  onEnd(run: () => void): void {
    this.endings.push(run);
  }

  end(): void {
    this.isOver = true;
    this.timers.end();
    for (const run of this.endings) run();
  }

  private readonly fail = (error: Error): void => {
    this.records.errors.push(error);
  };

  /** Runs code of the app, unless it has ended; what nobody catches there would crash it. */
  private readonly guard = <T>(run: () => T): T | undefined => {
    if (this.isOver) return undefined;
    try {
      return run();
    } catch (error) {
      this.fail(error as Error);
      return undefined;
    }
  };

  private installGlobals(): void {
    const { world, timers, doors, guard } = this;
    const now = () => performance.now();
    const after =
      (repeats: boolean) =>
      (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
        timers.start(() => guard(() => run(...args)), ms, repeats);
    const cancel = (id: number) => timers.stop(id);
    const byName = <T>(find: (name: string) => T) =>
      new Proxy(
        {},
        { get: (_, name) => (typeof name === 'string' ? find(name) : undefined), has: () => true },
      );
    Object.assign(world, {
      RN$Bridgeless: true,
      RN$handleException: (error: Error) => {
        this.fail(error);
        return true;
      },
      RN$registerCallableModule: (name: string, make: () => unknown) => void this.callable.set(name, make),
      RN$isRuntimeReady: () => true,
      nativeRuntimeScheduler: this.scheduler.native,
      nativeLoggingHook() {},
      nativePerformanceNow: now,
      setTimeout: after(false),
      setInterval: after(true),
      clearTimeout: cancel,
      clearInterval: cancel,
      requestAnimationFrame: (run: (time: number) => void) => this.start(() => run(now()), FRAME_MS),
      cancelAnimationFrame: cancel,
      __turboModuleProxy: (name: string) => doors.open(name),
      nativeModuleProxy: byName((name) => doors.open(name)),
      expo: {
        ...expoClasses,
        modules: byName((name) => doors.open(name) ?? undefined),
        expoModulesCoreVersion: { version: '56.0.0', major: 56, minor: 0, patch: 0 },
        cacheDir: 'file:///cache/',
        documentsDir: 'file:///documents/',
        uuidv4: () => randomUUID(),
        getViewConfig: (module: string) => this.border.toApp(viewConfigOf(module)),
        reloadAppAsync: async () => {},
      },
    });
  }
}
