import { test as base, expect } from "@playwright/test";
import type { LocalWorld } from "../../operator/localWorld";
import { Bundle } from "./bundle";
import { leaksOf } from "./leaks";
import { Device, type Launch, type Operator } from "./native/device";
import { hidesContent } from "./native/renderer";
import { shownWithin } from "./native/view";
import { type Person, resetShop, startOperator, storedSession } from "./operator";
import { Phone } from "./Phone";

interface TestFixtures {
  /** The operator's shop, fresh for each test. */
  shop: LocalWorld;
  /**
   * Starts the app. The test fails on an uncaught error, an error sent to monitoring, a refused request, a reported
   * secret, and screens that stay hidden from screen readers.
   */
  launch: (person: Person, how?: Launch) => Phone;
}

interface WorkerFixtures {
  operator: Operator;
  bundle: Bundle;
}

/** A popup or sheet that has gone must not leave the screens beneath it hidden: a blind user could do nothing more. */
function isSilent({ views }: Phone): boolean {
  const isCovered = views.some(({ props }) => String(props.role).endsWith("dialog"));
  const holdsScreens = (view: Phone["views"][number]) =>
    shownWithin(view).some(({ name }) => name === "RNSScreenStack");
  return !isCovered && views.some((view) => hidesContent(view.props) && holdsScreens(view));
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
      if (isSilent(phone)) phone.device.faults.push("Nothing covers the screens, but screen readers cannot read them.");
      phone.switchOff();
    }
    const faults = new Set(phones.flatMap(({ device }) => [...device.faults, ...leaksOf(device)]));
    const told = [...faults].slice(0, 3).map((fault) => bundle.withSourcePlaces(fault.slice(0, 700)));
    if (told.length > 0) throw new Error(told.join("\n\n"));
  },
});

export { expect };
