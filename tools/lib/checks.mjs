import { mkdtempSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { packageProgram, run, say } from "./processes.mjs";

/** One line while all is well; everything that was printed when something failed. */
function tell(name, started, { passed, failed, unsteady = [] }, output) {
  if (failed > 0) return say(`\n✗ ${name}\n${output}\n`);
  const seconds = Math.round((Date.now() - started) / 1000);
  say(`✓ ${name}${passed > 1 ? `, ${passed}` : ""} (${seconds} s)`);
  for (const title of unsteady) say(`  ! failed at first, passed when repeated: ${title}`);
}

/** Does one thing that either holds or does not. */
export async function check(name, action) {
  const started = Date.now();
  const { code, output } = await action();
  const counts = code === 0 ? { passed: 1, failed: 0, skipped: 0 } : { passed: 0, failed: 1, skipped: 0 };
  tell(name, started, counts, output);
  return counts;
}

/** The titles of the tests that passed only when they were repeated. */
function findUnsteady({ suites = [], specs = [] }) {
  const own = specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky"));
  return [...own.map(({ file, title }) => `${file} › ${title}`), ...suites.flatMap(findUnsteady)];
}

const playwright = (config) => ({
  command: () => [packageProgram("playwright"), "test", "--config", config, "--reporter=dot,json"],
  env: (file) => ({ PLAYWRIGHT_JSON_OUTPUT_FILE: file }),
  counts: ({ stats, suites }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    skipped: stats.skipped,
    unsteady: findUnsteady({ suites }),
  }),
});

/** The test runners: how each is asked for a report, and where that report has the counts. */
const RUNNERS = {
  "logic tests": {
    command: (file) => [
      ...[packageProgram("vitest"), "run"],
      ...["--silent=passed-only", "--reporter=dot", "--reporter=json", `--outputFile.json=${file}`],
    ],
    // It foretells a change in how some later version will read its settings.
    env: () => ({ VITE_CONFIG_NATIVE_IGNORE_WARNING: "true" }),
    counts: (report) => ({
      passed: report.numPassedTests,
      failed: report.numFailedTests,
      skipped: report.numPendingTests + report.numTodoTests,
    }),
  },
  "browser tests": playwright("playwright.config.mts"),
  "phone tests": playwright("playwright.phones.config.mts"),
};

function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    return undefined;
  }
}

/** Runs all tests of one runner. One that fails without naming a failed test counts as one failure. */
export async function runTests(name) {
  const { command, env, counts } = RUNNERS[name];
  const started = Date.now();
  const file = join(mkdtempSync(join(tmpdir(), "test-report-")), "report.json");
  const { code, output } = await run(command(file), env(file));
  const report = readReport(file);
  const counted = report ? counts(report) : { passed: 0, failed: 0, skipped: 0 };
  const result = { ...counted, failed: code === 0 ? counted.failed : Math.max(counted.failed, 1) };
  tell(name, started, result, output);
  return result;
}
