import type { LocalWorld } from "../../../operator/localWorld";
import type { Bundle } from "../bundle";
import { Clock } from "./clock";
import { copyInto, createRuntime } from "./runtime";

/** Where the app looks for the operator with default settings, as over `adb reverse`. */
export const OPERATOR_ORIGIN = "http://localhost:4000";

export interface Operator {
  shop: LocalWorld;
  /** Where it really listens. */
  address: string;
}

export interface Launch {
  /** Each store's texts by their keys. Absent: a fresh installation, on which nobody is signed in. */
  stored?: Record<string, Record<string, string>>;
  /** A push has woken the app in the background. */
  isHeadless?: boolean;
  /** The link of the marketing push whose tap has started the app. */
  marketingLink?: string;
  /** Settings of the build that differ from the default ones. */
  settings?: object;
  /** Hears the path of each module as it is evaluated. */
  onEvaluate?: (path: string) => void;
}

/** Something that the app has asked of the native side. */
export interface NativeCall {
  module: string;
  method: string;
  given: unknown[];
}

type Define = (factory: (...given: unknown[]) => void, id: number, dependencies: unknown) => void;

interface Emitter {
  emit(name: string, ...content: unknown[]): void;
}

/** What all played parts of one phone share. */
export class Device {
  readonly clock = new Clock((error) => this.crash(error));
  readonly app = createRuntime(this.clock);
  readonly calls: NativeCall[] = [];
  /** How many of the app's own timers have run. */
  timersRun = 0;
  /** The sessions' tokens that the app has sent, without their "Bearer ". */
  readonly tokens = new Set<string>();
  /** Whatever would crash the app, or shows that something went wrong in it. */
  readonly faults: string[] = [];
  /** What is answered in the operator's place, by a text that the request contains. */
  readonly falseAnswers = new Map<string, object>();

  constructor(
    readonly bundle: Bundle,
    readonly operator: Operator,
    readonly launch: Launch,
  ) {
    if (launch.onEvaluate) this.#watchModules(launch.onEvaluate);
  }

  /** The app's configuration, as its native part carries it. */
  get config() {
    return { ...this.bundle.config, extra: { ...this.bundle.config.extra, ...this.launch.settings } };
  }

  /** Stands between the script and the function that it makes to define its modules. */
  #watchModules(onEvaluate: (path: string) => void) {
    let define: Define;
    const watching: Define = (factory, id, dependencies) => {
      const watched = (...given: unknown[]) => {
        onEvaluate(this.bundle.modules[id] ?? "");
        factory(...given);
      };
      define(watched, id, dependencies);
    };
    Object.defineProperty(this.app, "__d", {
      get: () => watching,
      set: (own: Define) => {
        define = own;
      },
    });
  }

  get isAndroid() {
    return this.bundle.system === "android";
  }

  crash(error: unknown) {
    this.faults.push(`Uncaught: ${Object(error).stack ?? error}`);
  }

  inside<Value>(value: Value): Value {
    return copyInto(this.app, value);
  }

  /** An event of a native module. */
  emit(name: string, content?: unknown) {
    (this.app.__rctDeviceEventEmitter as Emitter).emit(name, this.inside(content));
  }

  /** A method that answers later with this value. */
  answering(value: unknown) {
    return async () => this.inside(value);
  }

  /** A method that is recorded and succeeds. */
  recorded(module: string, method: string) {
    return (...given: unknown[]) => {
      this.calls.push({ module, method, given });
      return this.app.Promise.resolve();
    };
  }

  /** A native module with these members. Every other method is recorded and succeeds. */
  module(name: string, members: object = {}): object {
    return new Proxy(members, {
      get: (known, key) => {
        if (key in known || typeof key === "symbol" || key === "then" || key === "__esModule") {
          return Reflect.get(known, key);
        }
        return key === "getConstants" ? () => known : this.recorded(name, key);
      },
    });
  }
}
