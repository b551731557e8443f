import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from "node:fs";
import { join } from "node:path";
import { exportBundles } from "./bundler.mjs";
import { projectRoot } from "./processes.mjs";
import { quickenStart } from "./quickStart.mjs";

const SOURCES = [
  "src",
  "public",
  "tools/bundler",
  "app.config.ts",
  "babel.config.js",
  "metro.config.js",
  "package-lock.json",
  "tsconfig.json",
];
const builds = join(projectRoot, "dist/web");
/** Longer than any run of the tests that may still be reading a build. */
const KEPT_MS = 30 * 60_000;

function filesOf(path) {
  const entries = readdirSync(join(projectRoot, path), { withFileTypes: true });
  return entries
    .flatMap((entry) => (entry.isDirectory() ? filesOf(join(path, entry.name)) : join(path, entry.name)))
    .filter((file) => !/\.test\.tsx?$/.test(file));
}

/** One word that changes with the sources and with the build's settings. */
export async function stampOfSources() {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const hash = createHash("sha256").update(JSON.stringify(getConfig(projectRoot, { skipPlugins: true }).exp.extra));
  const files = SOURCES.flatMap((source) => (source.includes(".") ? source : filesOf(source)));
  for (const file of files.sort()) hash.update(`\0${file}\0`).update(readFileSync(join(projectRoot, file)));
  return hash.digest("hex").slice(0, 16);
}

function sweep() {
  for (const name of readdirSync(builds)) {
    const lastUsed = statSync(join(builds, name), { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
    if (Date.now() - lastUsed > KEPT_MS) rmSync(join(builds, name), { recursive: true, force: true });
  }
}

/**
 * Builds the web app into `folder`, unless that has been done for the same sources. Each state of the sources has a
 * folder of its own, so that a new build pulls nothing from under tests that are running.
 */
export async function buildWeb() {
  const folder = join(builds, await stampOfSources());
  if (!existsSync(folder)) {
    const fresh = `${folder}.${process.pid}`;
    const result = await exportBundles(["web"], fresh);
    if (result.code === 0) quickenStart(fresh);
    if (result.code === 0 && !existsSync(folder)) renameSync(fresh, folder);
    rmSync(fresh, { recursive: true, force: true });
    if (result.code !== 0) return { ...result, folder };
  }
  utimesSync(folder, new Date(), new Date());
  sweep();
  return { code: 0, output: "", folder };
}
