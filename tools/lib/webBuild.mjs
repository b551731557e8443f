import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { exportBundles } from "./bundler.mjs";
import { projectRoot } from "./processes.mjs";

const SOURCES = ["src", "public", "app.config.ts", "metro.config.js", "package-lock.json", "tsconfig.json"];
const STAMP = "sources.txt";

/** The built app, as the local operator serves it. */
export const webBuild = join(projectRoot, "dist/web");

function filesOf(path) {
  const entries = readdirSync(join(projectRoot, path), { withFileTypes: true });
  return entries
    .flatMap((entry) => (entry.isDirectory() ? filesOf(join(path, entry.name)) : join(path, entry.name)))
    .filter((file) => !/\.test\.tsx?$/.test(file));
}

/** One word that changes with the sources and with the build's settings. */
async function stampOfSources() {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const hash = createHash("sha256").update(JSON.stringify(getConfig(projectRoot, { skipPlugins: true }).exp.extra));
  const files = SOURCES.flatMap((source) => (source.includes(".") ? source : filesOf(source)));
  for (const file of files.sort()) hash.update(`\0${file}\0`).update(readFileSync(join(projectRoot, file)));
  return hash.digest("hex");
}

function stampOfBuild() {
  const file = join(webBuild, STAMP);
  return existsSync(file) ? readFileSync(file, "utf8") : "";
}

/** Builds the web app, unless the build at hand was made from the same sources. */
export async function buildWeb() {
  const stamp = await stampOfSources();
  if (stamp === stampOfBuild()) return { code: 0, output: "" };

  const fresh = `${webBuild}.${process.pid}`;
  const result = await exportBundles(["web"], fresh);
  if (result.code === 0) {
    writeFileSync(join(fresh, STAMP), stamp);
    rmSync(webBuild, { recursive: true, force: true });
    renameSync(fresh, webBuild);
  }
  rmSync(fresh, { recursive: true, force: true });
  return result;
}
