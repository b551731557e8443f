/**
 * The top folders of `src` are layers: each imports only the layers below it in this list.
 * `npm run layers` writes the linter's rules from it (biome.layers.json). `npm test` fails when they are out of date.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { exitWithError, projectRoot } from "./lib/processes.mjs";

const LAYERS_FROM_TOP = [
  "app",
  "dev",
  "features",
  "navigation",
  "ui",
  "routes",
  "analytics",
  "state",
  "api",
  "session",
  "platform",
  "assets",
  "tokens",
  "config",
];

const file = join(projectRoot, "biome.layers.json");

/** Forbids the modules of one layer to import the layers above it. */
function importRule(layer, index) {
  const group = LAYERS_FROM_TOP.slice(0, index).map((above) => `@/${above}/**`);
  const message = "A layer imports only the layers below it (tools/layers.mjs).";
  const noRestrictedImports = { level: "error", options: { patterns: [{ group, message }] } };
  return { includes: [`src/${layer}/**`], linter: { rules: { style: { noRestrictedImports } } } };
}

const rules = `${JSON.stringify({ overrides: LAYERS_FROM_TOP.map(importRule).slice(1) }, null, 2)}\n`;

if (!process.argv.includes("--check")) writeFileSync(file, rules);
else if (readFileSync(file, "utf8") !== rules) exitWithError("biome.layers.json is out of date: run `npm run layers`.");
