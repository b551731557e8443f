import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { exportScript } from "./bundler.mjs";
import { projectRoot, run } from "./processes.mjs";
import { hashSources } from "./webBuild.mjs";

const PHONES = ["android", "ios"];

const ENTRY = "src/app/index.ts";
const folder = join(projectRoot, "dist/phones");

/**
 * The paths of a phone's script before compilation, its source map, its bytecode, and data about the build for tests.
 */
export function phoneFiles(phone) {
  return {
    script: join(folder, `${phone}.js`),
    map: join(folder, `${phone}.map`),
    bytecode: join(folder, `${phone}.hbc`),
    facts: join(folder, `${phone}.json`),
  };
}

const readJson = (file) => JSON.parse(readFileSync(file, "utf8"));

/** Lists the modules by their number: the bundler counts from the entry, in the order of the source map. */
function listModules(map) {
  const paths = readJson(map).sources.map((source) => source.replace(/^\//, ""));
  return paths.slice(paths.indexOf(ENTRY));
}

async function buildPhone(phone, stamp, config) {
  const { script, map, facts } = phoneFiles(phone);
  if (existsSync(facts) && readJson(facts).stamp === stamp) return { code: 0, output: "" };

  const result = await exportScript(phone, ENTRY, script, map);
  if (result.code === 0) writeFileSync(facts, JSON.stringify({ stamp, config, modules: listModules(map) }));
  return result;
}

async function forBothPhones(make) {
  const results = await Promise.all(PHONES.map(make));
  return results.find(({ code }) => code !== 0) ?? { code: 0, output: "" };
}

/** Builds the phones' scripts if the sources have changed since the last build. */
export async function buildPhones() {
  const { getConfig } = (await import("expo/config/index.js")).default;
  const config = getConfig(projectRoot, { isPublicConfig: true, skipPlugins: true }).exp;
  const stamp = await hashSources();
  mkdirSync(folder, { recursive: true });
  return forBothPhones((phone) => buildPhone(phone, stamp, config));
}

/** Builds the Android script of another project, so that tests can run it under the given name. */
export async function buildForComparison(name, project) {
  const { script, map, facts } = phoneFiles(name);
  mkdirSync(folder, { recursive: true });
  writeFileSync(facts, JSON.stringify({ config: { extra: {} }, modules: [] }));
  return exportScript("android", "index.ts", script, map, project);
}

/** Compiles the scripts like the native builds: optimised, with the debug information in a separate file. */
export function compilePhones() {
  const system = { darwin: "osx", win32: "win64" }[process.platform] ?? "linux64";
  const compiler = join(projectRoot, `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`);
  return forBothPhones((phone) => {
    const { script, bytecode } = phoneFiles(phone);
    return run([compiler, "-w", "-O", "-output-source-map", "-emit-binary", "-out", bytecode, script]);
  });
}
