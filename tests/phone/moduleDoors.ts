import type { Border } from './border';
import { EventEmitter, NativeModule } from './expoClasses';

type Parts = Record<string, unknown>;

/** What JavaScript itself asks of any object. */
const OF_EVERY_OBJECT = ['then', 'toJSON', '$$typeof', 'constructor', 'prototype', '__esModule'];

/**
 * Hands the native modules to the app. Each answer is looked up when the app calls, so that a test can change it, and
 * what nobody has written yet is an error that says where to write it.
 */
export class ModuleDoors {
  private readonly opened = new Map<string, NativeModule>();

  constructor(
    private readonly modules: Record<string, Parts | null>,
    private readonly border: Border,
    private readonly fail: (error: Error) => void,
  ) {}

  open(name: string): NativeModule | null {
    if (!(name in this.modules)) return this.unknown(`native module "${name}"`);
    const parts = this.modules[name];
    if (!parts) return null;
    const known = this.opened.get(name);
    if (known) return known;
    const door = this.doorTo(name, parts);
    this.opened.set(name, door);
    return door;
  }

  /** Lets a module tell the app's listeners of something. */
  report(name: string, event: string, payload: unknown): void {
    this.opened.get(name)?.emit(event, this.border.toApp(payload));
  }

  private doorTo(name: string, parts: Parts): NativeModule {
    const door = new NativeModule();
    for (const key of Object.keys(parts)) {
      const call = (...args: unknown[]) =>
        this.border.call(`${name}.${key}`, parts[key] as () => unknown, parts, args);
      Object.defineProperty(door, key, {
        enumerable: true,
        get: () => (isPlainFunction(parts[key]) ? call : this.border.toApp(parts[key])),
      });
    }
    return new Proxy(door, {
      get: (_, key) => {
        if (typeof key === 'symbol' || key in door || key in parts) return Reflect.get(door, key);
        // By it Expo's libraries know a module that sends its events itself.
        if (key === '__expo_module_name__' && name.startsWith('Expo')) return name;
        // What can be asked of a module's view stands among what can be asked of the module.
        if (key === 'ViewPrototypes') return { [name]: { ...door } };
        if (OF_EVERY_OBJECT.includes(key) || key.startsWith('__')) return undefined;
        return this.unknown(`"${key}" of the native module "${name}"`);
      },
    });
  }

  private unknown(what: string): never {
    const error = new Error(`The played phone has no ${what}: add it to tests/phone/modules`);
    // The app may catch it, and then fail in a way that doesn't tell why.
    console.error(error.message);
    this.fail(error);
    throw error;
  }
}

const isPlainFunction = (part: unknown) =>
  typeof part === 'function' && !(part.prototype instanceof EventEmitter);
