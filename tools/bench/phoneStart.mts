/**
 * Prints how many modules a phone's script evaluates and how many milliseconds it runs until Home shows its first price,
 * compared with a blank app. `npm run bench` starts this without compilation to machine code, because Hermes interprets.
 */
import { Session } from "node:inspector/promises";
import { Bundle, type System } from "../../tests/phones/bundle";
import { Device } from "../../tests/phones/native/device";
import { createStoredSession, resetShop, startOperator } from "../../tests/phones/operator";
import { Phone } from "../../tests/phones/Phone";
import { median } from "./median.mjs";

const TIMEOUT_MS = 5000;
const RUNS = 9;
const SAMPLE_MICROSECONDS = 500;
const PRICE = /^[\d,]+만?원$/;

const operator = await startOperator();

/** Starts the script on a new phone, and resolves when the phone shows a matching text. */
async function open(bundle: Bundle, text: RegExp, onEvaluate?: (path: string) => void) {
  resetShop(operator.shop);
  const device = new Device(bundle, operator, { stored: createStoredSession(operator.shop, "buyer"), onEvaluate });
  const phone = new Phone(device);
  while (!phone.texts.some((shown) => text.test(shown))) {
    if (device.clock.now > TIMEOUT_MS) throw new Error(`${text} did not show.\n${device.faults.join("\n")}`);
    await phone.wait(1);
  }
  phone.switchOff();
}

async function countModules(system: System) {
  const bundle = new Bundle(system);
  let evaluated = 0;
  await open(bundle, PRICE, () => {
    evaluated += 1;
  });
  return { evaluated, all: bundle.modules.length };
}

/** Returns the CPU time of the script in milliseconds, without that of the simulated native side. */
async function timeScript(bundle: Bundle, text: RegExp): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post("Profiler.enable");
  await session.post("Profiler.setSamplingInterval", { interval: SAMPLE_MICROSECONDS });
  await session.post("Profiler.start");
  const before = process.cpuUsage();
  await open(bundle, text);
  const { user, system } = process.cpuUsage(before);
  const { profile } = await session.post("Profiler.stop");
  session.disconnect();

  const ofScript = new Set<number>();
  const calledByScript = new Set<number>();
  const ofEngine = new Set<number>();
  // Callers come before the functions that they call.
  for (const { id, callFrame, children = [] } of profile.nodes) {
    // A built-in function has no URL, and counts as part of its caller.
    const isOfScript = callFrame.url ? callFrame.url === Bundle.fileName : calledByScript.has(id);
    if (isOfScript) ofScript.add(id);
    if (isOfScript) for (const child of children) calledByScript.add(child);
    if (/^\((idle|program|garbage collector)\)$/.test(callFrame.functionName)) ofEngine.add(id);
  }
  const samples = profile.samples?.filter((id) => !ofEngine.has(id)) ?? [];
  const share = samples.filter((id) => ofScript.has(id)).length / samples.length;
  return ((user + system) / 1000) * share;
}

async function measureScript(bundle: Bundle, text: RegExp) {
  // A first run without measuring, because Node parses functions when first called. Hermes gets compiled bytecode.
  await open(bundle, text);
  const times = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeScript(bundle, text));
  return median(times);
}

const result = {
  android: await countModules("android"),
  ios: await countModules("ios"),
  scriptTime: {
    app: await measureScript(new Bundle("android"), PRICE),
    blank: await measureScript(new Bundle("android", "blank"), /^blank$/),
  },
};
console.log(JSON.stringify(result));
operator.stop();
