import { test as base, expect } from "@playwright/test";
import type { LocalWorld } from "../../operator/localWorld";
import { Bundle } from "./bundle";
import { leaksOf } from "./leaks";
import { Device, type Launch, type Operator } from "./native/device";
import { type Person, resetShop, startOperator, storedSession } from "./operator";
import { Phone } from "./Phone";

interface TestFixtures {
  /** The operator's shop, fresh for each test. */
  shop: LocalWorld;
  /** Starts the app. The test fails on an uncaught error, an error sent to monitoring, a refused request and a reported secret. */
  launch: (person: Person, how?: Launch) => Phone;
}

interface WorkerFixtures {
  operator: Operator;
  bundle: Bundle;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  operator: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the needed fixtures from this pattern
    async ({}, use) => {
      const operator = await startOperator();
      await use(operator);
      operator.stop();
    },
    { scope: "worker" },
  ],

  bundle: [
    // biome-ignore lint/correctness/noEmptyPattern: as above
    async ({}, use, { project }) => {
      const bundle = new Bundle(project.name === "ios" ? "ios" : "android");
      // The runner fails a test on a rejection that nothing handles; this makes its stack readable first.
      process.prependListener("unhandledRejection", (reason) => {
        const error = Object(reason);
        error.stack &&= bundle.withSourcePlaces(error.stack);
      });
      await use(bundle);
    },
    { scope: "worker" },
  ],

  async shop({ operator }, use) {
    resetShop(operator.shop);
    await use(operator.shop);
  },

  async launch({ operator, bundle, shop }, use) {
    const phones: Phone[] = [];
    await use((person, how) => {
      const phone = new Phone(new Device(bundle, operator, { stored: storedSession(shop, person), ...how }));
      phones.push(phone);
      return phone;
    });

    for (const phone of phones) {
      await phone.wait();
      phone.switchOff();
    }
    const faults = new Set(phones.flatMap(({ device }) => [...device.faults, ...leaksOf(device)]));
    const told = [...faults].slice(0, 3).map((fault) => bundle.withSourcePlaces(fault.slice(0, 700)));
    if (told.length > 0) throw new Error(told.join("\n\n"));
  },
});

export { expect };
