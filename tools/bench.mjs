/**
 * `npm run bench`: measures the app's speed and size on this machine, compared with a blank app of the same stack.
 * `--against ADDRESS` also compares the start with another checkout that `npm run serve` serves at that address.
 */
import { statSync } from "node:fs";
import { parseArgs } from "node:util";
import { measureOpening } from "./bench/opening.mjs";
import { measureScrolling } from "./bench/scrolling.mjs";
import { sizeOf } from "./bench/sizes.mjs";
import { findChromium } from "./lib/browser.mjs";
import { exportBundles } from "./lib/bundler.mjs";
import { ANY_PORT, startOperator } from "./lib/operator.mjs";
import { installPackages } from "./lib/packages.mjs";
import { buildForComparison, buildPhones, compilePhones, phoneFiles } from "./lib/phoneBuild.mjs";
import { exitWithError, print, projectRoot, run, stopChildrenOnSignal } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

const BLANK_SOURCE = `${projectRoot}tools/bench/blank`;
const BLANK = `${projectRoot}dist/blank`;
const PICTURES = `${projectRoot}dist/pictures`;
/** 1,000 of these items are on sale. */
const LARGE_SHOP = ["--items", "1230"];
/** Hermes does not compile to machine code either. Other threads would distort the measured time. */
const INTERPRETER_FLAGS = ["--no-sparkplug", "--no-maglev", "--no-turbofan", "--single-threaded"];

const { against } = parseArgs({ options: { against: { type: "string" } } }).values;

/**
 * Takes the promise of a build. On a nonzero exit code it shows the bundler's output and ends the
 * run, so the steps after it can rely on the files.
 */
async function requireBuild(build) {
  const result = await build;
  if (result.code !== 0) await exitWithError("A bundle could not be built.", result.output);
  return result;
}

/**
 * Prints one table line: the name padded to 44 characters, then each value right-aligned in 12.
 * Values must already be strings.
 */
function row(name, ...values) {
  print(name.padEnd(44) + values.map((value) => value.padStart(12)).join(""));
}

/**
 * Ratios below 2 get two decimals, others one: 150 against 100 gives "1.50 ×", 500 against 100
 * gives "5.0 ×".
 */
const times = (own, other) => `${(own / other).toFixed(own < 2 * other ? 2 : 1)} ×`;
/**
 * Short times keep two decimals, so 3.456 becomes "3.46 ms" and 123.4 becomes "123 ms".
 */
const milliseconds = (value) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;
const kilobytes = (bytes) => `${Math.round(bytes / 1000).toLocaleString("en")} kB`;

stopChildrenOnSignal();
await installPackages();
// Checked before the builds, so that a missing browser does not show only after all of them.
if (!findChromium()) await exitWithError("This needs Chromium on the PATH, or its path in CHROMIUM.");

print("Building…");
const { folder: webBuild } = await requireBuild(buildWeb());
await requireBuild(buildPhones());
await requireBuild(compilePhones());
// The blank app is exported for all three platforms because the size table compares each of them.
// The picture list below is needed only in the browser.
await requireBuild(exportBundles(["web", "android", "ios"], BLANK, BLANK_SOURCE));
await requireBuild(buildForComparison("blank", BLANK_SOURCE));
await requireBuild(exportBundles(["web"], PICTURES, `${projectRoot}tools/bench/pictures`));

print("Measuring…\n");
/**
 * This server must stay up after the opening is measured, because `reading.mts` fetches from it
 * too.
 */
const app = await startOperator(ANY_PORT, "--web", webBuild);
const blank = await startOperator(ANY_PORT, "--web", BLANK);
/**
 * Spreading `undefined` adds nothing, so `opening.against` exists only if the option was given.
 */
const opening = await measureOpening({ app: app.address, blank: blank.address, ...(against && { against }) });
/**
 * The opening is measured with the default shop. Only the two scrolling pages get the large one,
 * and both get the same, so their lists are comparable.
 */
const grid = await startOperator(ANY_PORT, "--web", webBuild, ...LARGE_SHOP);
const pictures = await startOperator(ANY_PORT, "--web", PICTURES, ...LARGE_SHOP);
const scrolling = await measureScrolling(grid.address, pictures.address);
/**
 * The measurement runs in a process of its own and hands its result back as JSON on its output, so
 * the exit code is checked before parsing.
 */
const reading = await run([process.execPath, "--import", "tsx", "tools/bench/reading.mts", app.address]);
if (reading.code !== 0) await exitWithError("The reading of a reply could not be measured.", reading.output);
const { whole, parsing } = JSON.parse(reading.output);
/**
 * A separate process also keeps the interpreter flags away from the other measurements.
 */
const starting = await run([process.execPath, ...INTERPRETER_FLAGS, "--import", "tsx", "tools/bench/phoneStart.mts"]);
if (starting.code !== 0) await exitWithError("The phones' start could not be measured.", starting.output);
const phoneStarts = JSON.parse(starting.output);

/**
 * `other` is one page's result from `measureOpening`, and the second entry of each row is a key in
 * it. The ratio is taken from the raw numbers, not from the rounded texts.
 */
function openingRows(title, other) {
  row("", "app", title, "ratio");
  for (const [name, measure, write] of [
    ["From opening to the first picture of Home", "time", milliseconds],
    ["Modules evaluated to draw it", "modules", String],
    ["Their code", "bytes", kilobytes],
    ["Script fetched to draw it", "fetched", kilobytes],
  ]) {
    row(name, write(opening.app[measure]), write(other[measure]), times(opening.app[measure], other[measure]));
  }
}

if (against) {
  openingRows("the other", opening.against);
  print("");
}
openingRows("blank app", opening.blank);
/**
 * Renamed because `app` and `blank` already name the servers here.
 */
const { app: scriptTime, blank: blankScriptTime } = phoneStarts.scriptTime;
row(
  "Script's work until Home shows on Android",
  milliseconds(scriptTime),
  milliseconds(blankScriptTime),
  times(scriptTime, blankScriptTime),
);
// `platform` selects the blank app's counterpart. For the phones, the app's own size is that of
// the compiled bytecode.
for (const [name, own, platform] of [
  ["Web bundle", sizeOf(webBuild, "web"), "web"],
  ["Android bundle", statSync(phoneFiles("android").bytecode).size, "android"],
  ["iOS bundle", statSync(phoneFiles("ios").bytecode).size, "ios"],
]) {
  const other = sizeOf(BLANK, platform);
  row(name, kilobytes(own), kilobytes(other), times(own, other));
}
// The newline in place of a name leaves an empty line above the table.
row("\n", "evaluated", "in bundle", "share");
for (const [name, { evaluated, all }] of [
  ["Modules until Home shows on Android", phoneStarts.android],
  ["Modules until Home shows on iOS", phoneStarts.ios],
]) {
  row(name, String(evaluated), String(all), `${Math.round((evaluated / all) * 100)} %`);
}
row("\n", "app", "bare list", "ratio");
// `slowFrames` is a share between 0 and 1, so 0.034 is written as "3.4 %".
for (const [name, measure, write] of [
  ["Frames over 33 ms, scrolling 1,000 items", "slowFrames", (share) => `${(share * 100).toFixed(1)} %`],
  ["Work for each frame", "workPerFrame", milliseconds],
  ["Memory after it", "memory", kilobytes],
]) {
  const [own, other] = [scrolling.app[measure], scrolling.pictures[measure]];
  row(name, write(own), write(other), times(own, other));
}
row("\n", "reading", "JSON.parse", "ratio");
row("A search reply of 48 items", milliseconds(whole), milliseconds(parsing), times(whole, parsing));
// The servers started above are not stopped in this script, so it ends explicitly instead of
// waiting for open handles.
process.exit();
