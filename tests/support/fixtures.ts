import { type BrowserContext, test as base, expect, type Page } from "@playwright/test";
import { ANY_PORT, startOperator } from "../../tools/lib/operator.mjs";
import { watchTraffic } from "./requests";
import { noteToasts } from "./toasts";

/** The folder of the built app; see globalSetup.ts. */
export const webBuild = process.env.WEB_BUILD ?? "";

/** How the network is to misbehave; see operator/http/faults.ts. */
interface Fault {
  /** Milliseconds that each answer waits. */
  delay?: number;
  /** The HTTP status that comes in place of the answer; 0 breaks the connection off. */
  fail?: number;
  /** How many requests suffer. Absent: all, until `restoreNetwork`. */
  times?: number;
  /** Only addresses whose path contains this text. */
  path?: string;
}

/** The people who are prepared in the shop; see operator/world/seed/people.ts. */
type Role = "buyer" | "seller" | "newcomer";

/** The local operator that serves the app to a test. */
export class Operator {
  #resetAt = 0;

  constructor(readonly address: string) {}

  /** The shop as it is at each start, and a network without faults. */
  async reset() {
    this.#resetAt = Date.now();
    await this.#ask("POST", "/operator/reset");
  }

  async disturbNetwork(fault: Fault) {
    await this.#ask("POST", "/operator/network", fault);
  }

  async restoreNetwork() {
    await this.#ask("DELETE", "/operator/network");
  }

  /** Changes one of the remote switches; the app reads them when it starts. */
  async setSwitch(collection: string, fields: object) {
    await this.#ask("PUT", `/outside/documents/remote_config/dev/${collection}/data`, fields);
  }

  /** The session of one of the prepared people, as the shop opens it after a sign-in. */
  async openSession(role: Role): Promise<{ id: string; accessToken: string }> {
    return (await this.#ask("POST", "/operator/sessions", { role })).json();
  }

  /** Every app learns of it from the answer to its next request. */
  async endSessions(how: "expired" | "revoked" = "expired") {
    await this.#ask("DELETE", `/operator/sessions?how=${how}`);
  }

  /** What the app has told analytics, attribution, monitoring and the like, oldest first. */
  async reports(sink?: string): Promise<Record<string, unknown>[]> {
    const answer = await this.#ask("GET", `/operator/reports${sink ? `?sink=${sink}` : ""}`);
    const reports: { at: number }[] = await answer.json();
    // Reports outlive their page, so the last ones of the test before may arrive after the reset.
    return reports.filter(({ at }) => at >= this.#resetAt);
  }

  /** The same as one text, to be searched. */
  async reported(sink: string) {
    return JSON.stringify(await this.reports(sink));
  }

  /** The parameters of each time that analytics was told of the event. */
  async events(name: string) {
    const reports = await this.reports("analytics");
    return reports.filter(({ event }) => event === name).map(({ parameters }) => parameters);
  }

  /** Sends a document to the marketplace in a prepared person's name, as from another phone of theirs. */
  async askAs(role: Role, query: string, variables?: object) {
    const headers = { authorization: (await this.openSession(role)).accessToken };
    const { data, errors } = await (await this.#ask("POST", "/pd/graphql", { query, variables }, headers)).json();
    expect(errors).toBeUndefined();
    return data;
  }

  async #ask(method: string, path: string, body?: object, headers?: Record<string, string>) {
    const answer = await fetch(this.address + path, { method, headers, body: body && JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${method} ${path} was answered with ${answer.status}`);
    return answer;
  }
}

interface TestFixtures {
  /** Resets the shop before the test, and fails the test when the app threw an error that nothing caught. */
  cleanRun: undefined;
  /** Signs a prepared person in, for the next time that the app is opened. */
  signInAs: (role: Role) => Promise<void>;
  /** A further person's phone, signed in, on which the app is not yet opened. */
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
      // Neither the offer of notifications nor that of the day lies over the first screen.
      await allowNotifications(context);
      await noteToasts(context);
      watchTraffic(context);
      await operator.setSwitch("homeBottomSheetPopupData", { banners: [] });
      const errors: Error[] = [];
      context.on("weberror", (webError) => errors.push(webError.error()));
      await use(undefined);
      expect(errors, "errors that nothing caught").toEqual([]);
      expect(await Promise.all(context.pages().map(isShutOff)), "pages shut off with nothing over them").not.toContain(
        true,
      );
      await dropRoutes(context);
    },
    { auto: true },
  ],

  signInAs: async ({ context, operator }, use) => {
    await use(async (role) => context.setStorageState(await storageOf(role, operator)));
  },

  phoneOf: async ({ browser, operator }, use) => {
    const phones: BrowserContext[] = [];
    const errors: Error[] = [];
    await use(async (role) => {
      const phone = await browser.newContext({ storageState: await storageOf(role, operator) });
      await allowNotifications(phone);
      await noteToasts(phone);
      phone.on("weberror", (webError) => errors.push(webError.error()));
      phones.push(phone);
      return phone.newPage();
    });
    await Promise.all(phones.map(dropRoutes));
    await Promise.all(phones.map((phone) => phone.close()));
    expect(errors, "errors that nothing caught").toEqual([]);
  },
});

/** A popup or sheet that has gone must not leave the screens beneath it shut off from keyboard and screen reader. */
function isShutOff(page: Page): Promise<boolean> {
  return page
    .evaluate(() => document.querySelector("[inert]") !== null && document.querySelector("[aria-modal=true]") === null)
    .catch(() => false);
}

/** The app goes on asking after a test's last line. A route that is just fetching would fail the test as it is closed. */
function dropRoutes(context: BrowserContext) {
  return Promise.all(context.pages().map((page) => page.unrouteAll({ behavior: "ignoreErrors" })));
}

/** Chromium's headless shell calls them denied, whatever it is granted. */
function allowNotifications(context: BrowserContext) {
  return context.addInitScript(() => {
    Object.defineProperty(Notification, "permission", { value: "granted", configurable: true });
    Notification.requestPermission = async () => Notification.permission;
  });
}

async function storageOf(role: Role, operator: Operator) {
  const { id, accessToken } = await operator.openSession(role);
  const store = { "@veskAccessToken": accessToken, "@veskUserInfo": JSON.stringify({ id }) };
  const localStorage = Object.entries(store).map(([key, text]) => ({
    name: `VeskStorage/${key}`,
    value: JSON.stringify(text),
  }));
  return { cookies: [], origins: [{ origin: operator.address, localStorage }] };
}

export { expect };
