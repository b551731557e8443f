/**
 * Prints what a phone's script does until Home shows its first price: how many modules it evaluates, and for how many
 * milliseconds it works, beside a blank app's. The command that starts this keeps the engine from compiling the script
 * to machine code, since the phones' engine interprets it.
 */
import { Session } from "node:inspector/promises";
import { Bundle, FILE_NAME, type System } from "../../tests/phones/bundle";
import { Device } from "../../tests/phones/native/device";
import { resetShop, startOperator, storedSession } from "../../tests/phones/operator";
import { Phone } from "../../tests/phones/Phone";
import { median } from "./median.mjs";

const PATIENCE = 5000;
const RUNS = 9;
const SAMPLE_MICROSECONDS = 500;
const PRICE = /^[\d,]+만?원$/;

const operator = await startOperator();

/** Starts the script on a fresh phone, and resolves when the phone shows such a text. */
async function open(bundle: Bundle, text: RegExp, onEvaluate?: (path: string) => void) {
  resetShop(operator.shop);
  const device = new Device(bundle, operator, { stored: storedSession(operator.shop, "buyer"), onEvaluate });
  const phone = new Phone(device);
  while (!phone.texts.some((shown) => text.test(shown))) {
    if (device.clock.now > PATIENCE) throw new Error(`${text} did not show.\n${device.faults.join("\n")}`);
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

/** Milliseconds of the processor's time that went into the script, and not into the played native side. */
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
  // Callers stand before what they call.
  for (const { id, callFrame, children = [] } of profile.nodes) {
    // A built-in function has no address, and counts for its caller.
    const isOfScript = callFrame.url ? callFrame.url === FILE_NAME : calledByScript.has(id);
    if (isOfScript) ofScript.add(id);
    if (isOfScript) for (const child of children) calledByScript.add(child);
    if (/^\((idle|program|garbage collector)\)$/.test(callFrame.functionName)) ofEngine.add(id);
  }
  const samples = profile.samples?.filter((id) => !ofEngine.has(id)) ?? [];
  const share = samples.filter((id) => ofScript.has(id)).length / samples.length;
  return ((user + system) / 1000) * share;
}

async function measureScript(bundle: Bundle, text: RegExp) {
  // The engine reads each function when it is first called. A phone's script is read when the app is built.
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
