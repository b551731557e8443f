import vm from "node:vm";
import type { Clock } from "./clock";

/** The global object of a script runtime. */
export type Runtime = typeof globalThis & Record<string, unknown>;

/** What tools/hermes.grit keeps out of the app's own code; taking it away tries the libraries too. */
const AS_IN_HERMES = new vm.Script(`{
  const lack = (owner, names) => names.split(" ").forEach((name) => delete owner[name]);
  lack(Array.prototype, "toSorted");
  lack(String.prototype, "isWellFormed toWellFormed");
  lack(Set.prototype, "union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom");
  for (const owner of [Object, Map, Array, Promise, RegExp]) lack(owner, "groupBy fromAsync try escape");
  lack(Intl, "DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter");
  lack(globalThis.Iterator?.prototype ?? {}, "map filter flatMap forEach find some every reduce take drop toArray");
  lack(globalThis, "console Iterator WebAssembly SharedArrayBuffer Atomics");
  // Else the test runner would write every stack, and look for source maps each time.
  Error.prepareStackTrace = (error, places) => [error, ...places].join("\\n    at ");
  globalThis;
}`);

/** A bare script runtime with the built-ins of Hermes, whose dates follow the phone's clock. */
export function createRuntime(clock: Clock): Runtime {
  const runtime: Runtime = AS_IN_HERMES.runInContext(vm.createContext(vm.constants.DONT_CONTEXTIFY));
  const now = () => clock.startedAt + Math.round(clock.now);
  runtime.Date.now = now;
  runtime.Date = new Proxy(runtime.Date, {
    construct: (Plain, given, Made) => Reflect.construct(Plain, given.length > 0 ? given : [now()], Made),
  });
  return runtime;
}

/** A copy that belongs to the runtime. Worklets refuse objects that were made in another. */
export function copyInto<Value>(runtime: Runtime, value: Value): Value {
  return value === undefined ? value : runtime.JSON.parse(JSON.stringify(value));
}
