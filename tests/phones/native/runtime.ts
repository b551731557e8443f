import vm from "node:vm";
import type { Clock } from "./clock";

/** The global object of a script runtime. */
export type Runtime = typeof globalThis & Record<string, unknown>;

/**
 * Removes the built-ins that tools/hermes.grit forbids in the app's code, so that the tests also check the libraries.
 */
const AS_IN_HERMES = new vm.Script(`{
  const remove = (owner, names) => names.split(" ").forEach((name) => delete owner[name]);
  remove(Array.prototype, "toSorted");
  remove(String.prototype, "isWellFormed toWellFormed");
  remove(Set.prototype, "union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom");
  for (const owner of [Object, Map, Array, Promise, RegExp]) remove(owner, "groupBy fromAsync try escape");
  remove(Intl, "DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter");
  remove(globalThis.Iterator?.prototype ?? {}, "map filter flatMap forEach find some every reduce take drop toArray");
  remove(globalThis, "console Iterator WebAssembly SharedArrayBuffer Atomics");
  // Without this, the test runner would format every stack trace and search for source maps, which is slow.
  Error.prepareStackTrace = (error, places) => [error, ...places].join("\\n    at ");
  globalThis;
}`);

/** Creates a runtime that has only the built-ins of Hermes, and whose dates use the phone's clock. */
export function createRuntime(clock: Clock): Runtime {
  const runtime: Runtime = AS_IN_HERMES.runInContext(vm.createContext(vm.constants.DONT_CONTEXTIFY));
  const now = () => clock.startedAt + Math.round(clock.now);
  runtime.Date.now = now;
  runtime.Date = new Proxy(runtime.Date, {
    construct: (Plain, args, Made) => Reflect.construct(Plain, args.length > 0 ? args : [now()], Made),
  });
  return runtime;
}

/** Copies a value into the runtime, because worklets reject objects that were created in another one. */
export function copyInto<Value>(runtime: Runtime, value: Value): Value {
  return value === undefined ? value : runtime.JSON.parse(JSON.stringify(value));
}
