import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "@playwright/test";
import { packageProgram, run } from "../../tools/lib/processes.mjs";
import { test as base, webBuild } from "../support/fixtures";
import { waitForSplashToClose } from "../support/gestures";

/** Bundles the app with `window.testApi`, once per version of the sources. */
async function buildTestBundle(): Promise<string> {
  const hash = createHash("sha256");
  for (const name of readdirSync(import.meta.dirname)) hash.update(readFileSync(join(import.meta.dirname, name)));
  const file = `${webBuild}.overlay-tests-${hash.digest("hex").slice(0, 8)}.js`;
  if (existsSync(file)) return file;

  const options = [
    "--entry-file",
    "tests/overlays/index.ts",
    "--platform",
    "web",
    "--dev",
    "false",
    "--minify",
    "true",
  ];
  const { code, output } = await run([packageProgram("expo"), "export:embed", ...options, "--bundle-output", file], {
    CI: "1",
    EXPO_OFFLINE: "1",
    EXPO_NO_TELEMETRY: "1",
  });
  if (code !== 0) throw new Error(`The app for the overlay tests could not be built.\n${output}`);
  return file;
}

/** Opens Home with the test bundle instead of the built scripts. */
async function openHome(page: Page, bundle: string) {
  await page.route("**/overlay-tests.js", (route) => route.fulfill({ path: bundle, contentType: "text/javascript" }));
  await page.route("/", async (route) => {
    const shipped = await (await route.fetch()).text();
    const body = shipped.replace(/<script src=.*<\/script>/, '<script src="/overlay-tests.js" defer></script>');
    await route.fulfill({ body, contentType: "text/html" });
  });
  await page.goto("/");
  await page
    .getByText(/[\d,]+원/)
    .first()
    .waitFor();
  await waitForSplashToClose(page);
}

export const test = base.extend<{ home: Page }, { bundle: string }>({
  bundle: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the needed fixtures from this pattern
    async ({}, use) => use(await buildTestBundle()),
    { scope: "worker", timeout: 300_000 },
  ],
  home: async ({ page, bundle, signInAs }, use) => {
    // Signed in, because the start of a visitor resets all user data, and with it the values that a test has set.
    await signInAs("buyer");
    await openHome(page, bundle);
    await use(page);
  },
});

/** Checks that the screen receives touches, by opening an item card on Home. */
export async function touchCard(page: Page) {
  await page
    .getByRole("button")
    .filter({ hasText: /[\d,]+원/ })
    .first()
    .tap();
  await page.getByRole("button", { name: "뒤로 가기" }).waitFor();
}
