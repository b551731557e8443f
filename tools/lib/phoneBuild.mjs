import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { exportScript } from "./bundler.mjs";
import { projectRoot, run } from "./processes.mjs";
import { stampOfSources } from "./webBuild.mjs";

const PHONES = ["android", "ios"];

const ENTRY = "src/app/index.ts";
const folder = join(projectRoot, "dist/phones");

/** A phone's script as Hermes is given it, its source map, its bytecode, and what tests need to know of the build. */
export function phoneFiles(phone) {
  return {
    script: join(folder, `${phone}.js`),
    map: join(folder, `${phone}.map`),
    bytecode: join(folder, `${phone}.hbc`),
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

async function forBothPhones(make) {
  const results = await Promise.all(PHONES.map(make));
  return results.find(({ code }) => code !== 0) ?? { code: 0, output: "" };
}

/** Builds the phones' scripts, unless those at hand were made from the same sources. */
export async function buildPhones() {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const config = getConfig(projectRoot, { isPublicConfig: true, skipPlugins: true }).exp;
  const stamp = await stampOfSources();
  mkdirSync(folder, { recursive: true });
  return forBothPhones((phone) => buildPhone(phone, stamp, config));
}

/** Builds the Android script of another project, to be played under the given name in the place of a phone's. */
export async function buildForComparison(name, project) {
  const { script, map, facts } = phoneFiles(name);
  mkdirSync(folder, { recursive: true });
  writeFileSync(facts, JSON.stringify({ config: { extra: {} }, modules: [] }));
  return exportScript("android", "index.ts", script, map, project);
}

/** Compiles the built scripts as the native builds do: optimised, and with the debug information in a file apart. */
export function compilePhones() {
  const system = { darwin: "osx", win32: "win64" }[process.platform] ?? "linux64";
  const compiler = join(projectRoot, `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`);
  return forBothPhones((phone) => {
    const { script, bytecode } = phoneFiles(phone);
    return run([compiler, "-w", "-O", "-output-source-map", "-emit-binary", "-out", bytecode, script]);
  });
}
