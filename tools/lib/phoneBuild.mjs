import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { exportScript } from "./bundler.mjs";
import { projectRoot } from "./processes.mjs";
import { stampOfSources } from "./webBuild.mjs";

export const PHONES = ["android", "ios"];

const ENTRY = "src/app/index.ts";
const folder = join(projectRoot, "dist/scripts");

/** A phone's script as Hermes is given it, its source map, and what a test needs to know of the build. */
export function phoneFiles(phone) {
  return {
    script: join(folder, `${phone}.js`),
    map: join(folder, `${phone}.map`),
    facts: join(folder, `${phone}.json`),
  };
}

const readJson = (file) => JSON.parse(readFileSync(file, "utf8"));

/** The bundler numbers modules from the entry on, and its map lists them in that order. */
function modulesOf(map) {
  const paths = readJson(map).sources.map((source) => source.replace(/^\//, ""));
  return paths.slice(paths.indexOf(ENTRY));
}

async function buildPhone(phone, stamp, config) {
  const { script, map, facts } = phoneFiles(phone);
  if (existsSync(facts) && readJson(facts).stamp === stamp) return { code: 0, output: "" };

  const result = await exportScript(phone, ENTRY, script, map);
  if (result.code === 0) writeFileSync(facts, JSON.stringify({ stamp, config, modules: modulesOf(map) }));
  return result;
}

/** Builds the scripts of these phones, unless those at hand were made from the same sources. */
export async function buildPhones(phones = PHONES) {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const config = getConfig(projectRoot, { isPublicConfig: true, skipPlugins: true }).exp;
  const stamp = await stampOfSources();
  mkdirSync(folder, { recursive: true });
  const results = await Promise.all(phones.map((phone) => buildPhone(phone, stamp, config)));
  return results.find(({ code }) => code !== 0) ?? { code: 0, output: "" };
}
