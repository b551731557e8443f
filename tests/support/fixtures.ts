import { setTimeout as pause } from "node:timers/promises";
import { type BrowserContext, test as base, expect, type Locator, type Page } from "@playwright/test";
import { ANY_PORT, startOperator } from "../../tools/lib/operator.mjs";
import { watchTraffic } from "./requests";
import { recordToasts } from "./toasts";

/** The folder of the built app; see globalSetup.ts. */
export const webBuild = process.env.WEB_BUILD ?? "";

/** A simulated network fault. See operator/http/faults.ts. */
interface Fault {
  /** Delay of each response in milliseconds. */
  delay?: number;
  /** The HTTP status that replaces the response. 0 closes the connection. */
  fail?: number;
  /** The number of affected requests. Default: all until `restoreNetwork`. */
  times?: number;
  /** Affects only requests whose path contains this text. */
  path?: string;
}

/** The users that exist at the start of each test. See operator/world/seed/people.ts. */
type Role = "buyer" | "seller" | "newcomer";

/** The local operator that serves the app to a test. */
export class Operator {
  #resetAt = 0;

  constructor(readonly address: string) {}

  /** Restores the initial data, and removes all network faults. */
  async reset() {
    this.#resetAt = Date.now();
    await this.#request("POST", "/operator/reset");
  }

  async setNetworkFault(fault: Fault) {
    await this.#request("POST", "/operator/network", fault);
  }

  async restoreNetwork() {
    await this.#request("DELETE", "/operator/network");
  }

  /** Changes one of the remote switches, which the app reads when it starts. */
  async setSwitch(collection: string, fields: object) {
    await this.#request("PUT", `/outside/documents/remote_config/dev/${collection}/data`, fields);
  }

  /** Creates a session, as after a sign-in. */
  async openSession(role: Role): Promise<{ id: string; accessToken: string }> {
    return (await this.#request("POST", "/operator/sessions", { role })).json();
  }

  /** Ends all sessions. The app notices when its next request is refused. */
  async endSessions(how: "expired" | "revoked" = "expired") {
    await this.#request("DELETE", `/operator/sessions?how=${how}`);
  }

  /** What the app has reported to analytics, attribution, monitoring and marketing, oldest first. */
  async reports(sink?: string): Promise<Record<string, unknown>[]> {
    const answer = await this.#request("GET", `/operator/reports${sink ? `?sink=${sink}` : ""}`);
    const reports: { at: number }[] = await answer.json();
    // The browser sends reports even after a page has closed, so those of the previous test can arrive after the reset.
    return reports.filter(({ at }) => at >= this.#resetAt);
  }

  /** The reports as one JSON text, for searching. */
  async reportsAsText(sink: string) {
    return JSON.stringify(await this.reports(sink));
  }

  /** The parameters of each analytics event with this name. */
  async events(name: string) {
    const reports = await this.reports("analytics");
    return reports.filter(({ event }) => event === name).map(({ parameters }) => parameters);
  }

  /** Sends a GraphQL request as this user, as if from another device. */
  async queryAs(role: Role, query: string, variables?: object) {
    const headers = { authorization: (await this.openSession(role)).accessToken };
    const { data, errors } = await (await this.#request("POST", "/pd/graphql", { query, variables }, headers)).json();
    expect(errors).toBeUndefined();
    return data;
  }

  async #request(method: string, path: string, body?: object, headers?: Record<string, string>) {
    const answer = await fetch(this.address + path, { method, headers, body: body && JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${method} ${path} was answered with ${answer.status}`);
    return answer;
  }
}

interface TestFixtures {
  /** Resets the operator before the test, and fails the test after an uncaught error in the app. */
  cleanRun: undefined;
  /** Signs a user in. Takes effect when the app is next opened. */
  signInAs: (role: Role) => Promise<void>;
  /** Creates a page for another user, who is signed in. The app is not opened yet. */
  phoneOf: (role: Role) => Promise<Page>;
}

interface WorkerFixtures {
  operator: Operator;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  operator: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the needed fixtures from this pattern
    async ({}, use) => {
      const { address, stop } = await startOperator(ANY_PORT, "--web", webBuild);
      await use(new Operator(address));
      stop();
    },
    { scope: "worker", timeout: 60_000 },
  ],

  baseURL: async ({ operator }, use) => use(operator.address),

  cleanRun: [
    async ({ operator, context }, use) => {
      await operator.reset();
      // Without this, the notification popup and the promotion sheet would cover the first screen.
      await allowNotifications(context);
      await recordToasts(context);
      context.once("page", slowDownTaps);
      watchTraffic(context);
      await operator.setSwitch("homeBottomSheetPopupData", { banners: [] });
      const errors: Error[] = [];
      context.on("weberror", (webError) => errors.push(webError.error()));
      await use(undefined);
      expect(errors, "uncaught errors").toEqual([]);
      expect(
        await Promise.all(context.pages().map(isInert)),
        "pages that are inert without an open dialog",
      ).not.toContain(true);
      await removeRoutes(context);
    },
    { auto: true },
  ],

  signInAs: async ({ context, operator }, use) => {
    await use(async (role) => context.setStorageState(await createStorageState(role, operator)));
  },

  phoneOf: async ({ browser, operator }, use) => {
    const phones: BrowserContext[] = [];
    const errors: Error[] = [];
    await use(async (role) => {
      const phone = await browser.newContext({ storageState: await createStorageState(role, operator) });
      await allowNotifications(phone);
      await recordToasts(phone);
      phone.once("page", slowDownTaps);
      phone.on("weberror", (webError) => errors.push(webError.error()));
      phones.push(phone);
      return phone.newPage();
    });
    await Promise.all(phones.map(removeRoutes));
    await Promise.all(phones.map((phone) => phone.close()));
    expect(errors, "uncaught errors").toEqual([]);
  },
});

/** Users need longer to react to what a tap has changed. The app ignores a tap on another button that follows sooner. */
const REACTION_MS = 320;

let lastTapAt = 0;
const slowedDown = new WeakSet<object>();

/** Makes the locators of all pages wait before a tap that follows another one too soon. */
function slowDownTaps(page: Page) {
  const locators: Locator = Object.getPrototypeOf(page.locator("body"));
  if (slowedDown.has(locators)) return;
  slowedDown.add(locators);
  const { tap } = locators;
  locators.tap = async function (options) {
    await pause(lastTapAt + REACTION_MS - Date.now());
    await tap.call(this, options);
    lastTapAt = Date.now();
  };
}

/** Whether the screens are still inert for keyboard and screen reader although no popup or sheet is open. */
function isInert(page: Page): Promise<boolean> {
  return page
    .evaluate(() => document.querySelector("[inert]") !== null && document.querySelector("[aria-modal=true]") === null)
    .catch(() => false);
}

/**
 * The app still sends requests after the test. A route handler that is running when the page closes would fail the
 * test.
 */
function removeRoutes(context: BrowserContext) {
  return Promise.all(context.pages().map((page) => page.unrouteAll({ behavior: "ignoreErrors" })));
}

/** Needed because Chromium's headless shell always reports notifications as denied. */
function allowNotifications(context: BrowserContext) {
  return context.addInitScript(() => {
    Object.defineProperty(Notification, "permission", { value: "granted", configurable: true });
    Notification.requestPermission = async () => Notification.permission;
  });
}

async function createStorageState(role: Role, operator: Operator) {
  const { id, accessToken } = await operator.openSession(role);
  const store = { "@veskAccessToken": accessToken, "@veskUserInfo": JSON.stringify({ id }) };
  const localStorage = Object.entries(store).map(([key, text]) => ({
    name: `VeskStorage/${key}`,
    value: JSON.stringify(text),
  }));
  return { cookies: [], origins: [{ origin: operator.address, localStorage }] };
}

export { expect };
