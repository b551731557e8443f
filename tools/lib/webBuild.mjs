import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from "node:fs";
import { join } from "node:path";
import { exportBundles } from "./bundler.mjs";
import { projectRoot } from "./processes.mjs";
import { speedUpStart } from "./quickStart.mjs";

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
/** Longer than any test run, because a running test may still use an old build. */
const MAX_AGE_MS = 30 * 60_000;

function listFiles(path) {
  const entries = readdirSync(join(projectRoot, path), { withFileTypes: true });
  return entries
    .flatMap((entry) => (entry.isDirectory() ? listFiles(join(path, entry.name)) : join(path, entry.name)))
    .filter((file) => !/\.test\.tsx?$/.test(file));
}

/** Returns a hash of the sources and the build settings. */
export async function hashSources() {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const hash = createHash("sha256").update(JSON.stringify(getConfig(projectRoot, { skipPlugins: true }).exp.extra));
  const files = SOURCES.flatMap((source) => (source.includes(".") ? source : listFiles(source)));
  for (const file of files.sort()) hash.update(`\0${file}\0`).update(readFileSync(join(projectRoot, file)));
  return hash.digest("hex").slice(0, 16);
}

function removeOldBuilds() {
  for (const name of readdirSync(builds)) {
    const lastUsed = statSync(join(builds, name), { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
    if (Date.now() - lastUsed > MAX_AGE_MS) rmSync(join(builds, name), { recursive: true, force: true });
  }
}

/**
 * Builds the web app if there is no build of the same sources. Each version of the sources has its own folder, so that
 * a new build does not change the files of running tests.
 */
export async function buildWeb() {
  const folder = join(builds, await hashSources());
  if (!existsSync(folder)) {
    const temporaryFolder = `${folder}.${process.pid}`;
    const result = await exportBundles(["web"], temporaryFolder);
    if (result.code === 0) speedUpStart(temporaryFolder);
    if (result.code === 0 && !existsSync(folder)) renameSync(temporaryFolder, folder);
    rmSync(temporaryFolder, { recursive: true, force: true });
    if (result.code !== 0) return { ...result, folder };
  }
  utimesSync(folder, new Date(), new Date());
  removeOldBuilds();
  return { code: 0, output: "", folder };
}
