/** Prints how many modules each phone has evaluated when Home shows its first price. */
import { Bundle, type System } from "../../tests/phones/bundle";
import { Device } from "../../tests/phones/native/device";
import { resetShop, startOperator, storedSession } from "../../tests/phones/operator";
import { Phone } from "../../tests/phones/Phone";

type Work = (...given: unknown[]) => unknown;

const PATIENCE = 5000;
const operator = await startOperator();

async function measure(system: System) {
  resetShop(operator.shop);
  const device = new Device(new Bundle(system), operator, { stored: storedSession(operator.shop, "buyer") });

  // The bundler wraps each module in a function given to `__d`, which runs when the module is first needed.
  let evaluated = 0;
  let define: Work;
  const counted =
    (module: Work): Work =>
    (...given) => {
      evaluated += 1;
      return module(...given);
    };
  Object.defineProperty(device.app, "__d", {
    set(given: Work) {
      define = given;
    },
    get:
      () =>
      (module: Work, ...rest: unknown[]) =>
        define(counted(module), ...rest),
  });

  const phone = new Phone(device);
  while (!phone.texts.some((text) => /^[\d,]+만?원$/.test(text))) {
    if (device.clock.now > PATIENCE) throw new Error(`Home did not show.\n${device.faults.join("\n")}`);
    await phone.wait(1);
  }
  return { evaluated, all: device.bundle.modules.length };
}

console.log(JSON.stringify({ android: await measure("android"), ios: await measure("ios") }));
operator.stop();
