import { types } from 'node:util';
import { SharedObject } from './expoClasses';

/** The app's globals, as far as native code makes something with them. */
export type World = typeof globalThis;

type Anything = (...args: unknown[]) => unknown;
type SharedClass = new (...args: never[]) => SharedObject;

interface Rules {
  world: World;
  /** Runs code of the app; what it throws goes to the phone's crash report. */
  guard<T>(run: () => T): T | undefined;
  /** Writes down what the app asked for. */
  note(name: string, args: unknown[]): void;
}

/**
 * What the app and the phone's native side hand each other is copied, as React Native does. The app runs in a world of
 * its own: an array or a promise made out here wouldn't be one to it.
 */
export class Border {
  private readonly classes = new Map<SharedClass, SharedClass>();

  constructor(private readonly rules: Rules) {}

  toApp(value: unknown): unknown {
    const { world } = this.rules;
    if (typeof value === 'function') {
      return isSharedClass(value) ? this.classFor(value) : this.functionFor(value as Anything);
    }
    if (typeof value !== 'object' || value === null) return value;
    if (value instanceof SharedObject) return this.join(value);
    if (types.isPromise(value)) {
      return new world.Promise((resolve, reject) => {
        value.then(
          (result) => this.rules.guard(() => resolve(this.toApp(result))),
          (error) => this.rules.guard(() => reject(this.toApp(error))),
        );
      });
    }
    if (types.isNativeError(value)) {
      return Object.assign(new world.Error(value.message), { ...value });
    }
    if (types.isUint8Array(value)) return world.Uint8Array.from(value);
    if (types.isAnyArrayBuffer(value)) return world.Uint8Array.from(new Uint8Array(value)).buffer;
    if (Array.isArray(value)) return world.Array.from(value, (item) => this.toApp(item));
    return copyInto(new world.Object(), value, (part) => this.toApp(part));
  }

  toNative(value: unknown): unknown {
    if (typeof value === 'function') {
      return (...args: unknown[]) =>
        this.rules.guard(() => this.toNative(value(...args.map((arg) => this.toApp(arg)))));
    }
    if (typeof value !== 'object' || value === null) return value;
    // A view, say, which the app holds for the native side.
    if (value instanceof Object) return value;
    if (types.isUint8Array(value)) return Uint8Array.from(value);
    if (types.isAnyArrayBuffer(value)) return Uint8Array.from(new Uint8Array(value)).buffer;
    if (types.isPromise(value)) return value;
    if (Array.isArray(value)) return Array.from(value, (item) => this.toNative(item));
    return copyInto({}, value, (part) => this.toNative(part));
  }

  /** Calls native code as the app does. */
  call(name: string, native: Anything, self: unknown, args: unknown[]): unknown {
    const given = args.map((arg) => this.toNative(arg));
    this.rules.note(name, given);
    try {
      return this.toApp(native.apply(self, given));
    } catch (error) {
      throw this.toApp(error);
    }
  }

  private functionFor(native: Anything): Anything {
    return (...args) => this.toApp(native(...args.map((arg) => this.toNative(arg))));
  }

  /** An object that native code made gets the class that the app knows. */
  private join(object: SharedObject): SharedObject {
    const known = [...this.classes.values()].some((shared) => object instanceof shared);
    if (!known) Object.setPrototypeOf(object, this.classFor(object.constructor as SharedClass).prototype);
    return object;
  }

  private classFor(native: SharedClass): SharedClass {
    const made = this.classes.get(native);
    if (made) return made;
    const border = this;
    const Shared = class extends (native as new (...args: unknown[]) => SharedObject) {
      constructor(...args: unknown[]) {
        super(...args.map((arg) => border.toNative(arg)));
      }
    };
    for (const [key, { value, get }] of membersOf(native)) {
      const name = `${native.name}.${key}`;
      if (get) {
        Object.defineProperty(Shared.prototype, key, {
          get() {
            return border.toApp(get.call(this));
          },
        });
      } else {
        Object.defineProperty(Shared.prototype, key, {
          // Libraries put a function of their own around it.
          writable: true,
          value(...args: unknown[]) {
            return border.call(name, value, this, args);
          },
        });
      }
    }
    this.classes.set(native, Shared);
    return Shared;
  }
}

const isSharedClass = (value: unknown): value is SharedClass =>
  (value as SharedClass).prototype instanceof SharedObject;

/** The methods and getters of a class and of those that it extends, up to what all shared objects have. */
function membersOf(native: SharedClass): Map<string, PropertyDescriptor> {
  const members = new Map<string, PropertyDescriptor>();
  let level = native.prototype;
  while (level !== SharedObject.prototype) {
    for (const [key, member] of Object.entries(Object.getOwnPropertyDescriptors(level))) {
      if (key !== 'constructor' && !members.has(key)) members.set(key, member);
    }
    level = Object.getPrototypeOf(level);
  }
  return members;
}

function copyInto(target: object, source: object, copy: (part: unknown) => unknown): object {
  for (const [key, part] of Object.entries(source)) Object.assign(target, { [key]: copy(part) });
  return target;
}
