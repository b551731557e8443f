import { mkdtempSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { packageProgram, print, run } from "./processes.mjs";

/** Prints one line on success, and the whole output on failure. */
function printResult(name, started, { passed, failed, flaky = [] }, output) {
  if (failed > 0) return print(`\n✗ ${name}\n${output}\n`);
  const seconds = Math.round((Date.now() - started) / 1000);
  print(`✓ ${name}${passed > 1 ? `, ${passed}` : ""} (${seconds} s)`);
  for (const title of flaky) print(`  ! failed at first, passed when repeated: ${title}`);
}

/** Runs a check that counts as one test. */
export async function check(name, action) {
  const started = Date.now();
  const { code, output } = await action();
  const counts = code === 0 ? { passed: 1, failed: 0, skipped: 0 } : { passed: 0, failed: 1, skipped: 0 };
  printResult(name, started, counts, output);
  return counts;
}

/** Returns the titles of the tests that passed only on a retry. */
function findFlaky({ suites = [], specs = [] }) {
  const own = specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky"));
  return [...own.map(({ file, title }) => `${file} › ${title}`), ...suites.flatMap(findFlaky)];
}

const playwright = (config) => ({
  command: () => [packageProgram("playwright"), "test", "--config", config, "--reporter=dot,json"],
  env: (file) => ({ PLAYWRIGHT_JSON_OUTPUT_FILE: file }),
  counts: ({ stats, suites }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    skipped: stats.skipped,
    flaky: findFlaky({ suites }),
  }),
});

/** The command of each test runner, and how to read the counts from its report. */
const RUNNERS = {
  "logic tests": {
    command: (file) => [
      ...[packageProgram("vitest"), "run"],
      ...["--silent=passed-only", "--reporter=dot", "--reporter=json", `--outputFile.json=${file}`],
    ],
    // Hides a warning about how future versions will read the configuration.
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

/** Runs all tests of one runner. If it fails without a failed test, that counts as one failure. */
export async function runTests(name) {
  const { command, env, counts } = RUNNERS[name];
  const started = Date.now();
  const file = join(mkdtempSync(join(tmpdir(), "test-report-")), "report.json");
  const { code, output } = await run(command(file), env(file));
  const report = readReport(file);
  const counted = report ? counts(report) : { passed: 0, failed: 0, skipped: 0 };
  const result = { ...counted, failed: code === 0 ? counted.failed : Math.max(counted.failed, 1) };
  printResult(name, started, result, output);
  return result;
}
