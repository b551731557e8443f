/**
 * `npm test`: all that must hold before a change is taken over. The last line sums it up.
 * With `--phones`, the bundles of both phones have to come out as well.
 */
import { installBrowser } from "./lib/browser.mjs";
import { exportBundles } from "./lib/bundler.mjs";
import { check, runTests } from "./lib/checks.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endChildrenWithMe, packageProgram, run, say } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

endChildrenWithMe();
const [missingBrowser] = await Promise.all([installBrowser(), installPackages()]);

async function tryInBrowser() {
  const build = await check("web bundle", buildWeb);
  if (build.failed) return [build];
  if (missingBrowser) return [build, await check("browser tests", () => ({ code: 1, output: missingBrowser }))];
  return [build, await runTests("browser tests")];
}

const results = await Promise.all([
  check("format, lint, import cycles", () =>
    run([packageProgram("biome"), "ci", "--colors=off", "--diagnostic-level=error"]),
  ),
  check("order of features", () => run([process.execPath, "tools/featureOrder.mjs"])),
  check("types", () => run([packageProgram("tsc"), "--pretty", "false"])),
  runTests("logic tests"),
  tryInBrowser(),
]);

// Alone, for the browser tests need the machine to themselves.
if (process.argv.includes("--phones")) {
  results.push(await check("phone bundles", () => exportBundles(["android", "ios"], "dist/phones")));
}

const total = (kind) => results.flat().reduce((sum, result) => sum + result[kind], 0);
const skipped = total("skipped");
say(`${total("passed")} passed, ${total("failed")} failed${skipped > 0 ? `, ${skipped} skipped` : ""}`);
process.exitCode = total("failed") > 0 ? 1 : 0;
