/** Fails if features import each other in a circle, and prints that circle. */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { exitWithError, projectRoot } from "./lib/processes.mjs";

const root = join(projectRoot, "src/features");

/** Maps each feature that this one imports to a file with such an import. */
function findImports(feature) {
  const files = readdirSync(join(root, feature), { recursive: true }).filter((file) => /\.tsx?$/.test(file));
  const imported = files.flatMap((file) => {
    const matches = readFileSync(join(root, feature, file), "utf8").matchAll(/"@\/features\/(\w+)\//g);
    return [...matches].map(([, other]) => [other, join(feature, file)]);
  });
  return new Map(imported.filter(([other]) => other !== feature));
}

const importsByFeature = new Map(readdirSync(root).map((feature) => [feature, findImports(feature)]));
const visited = new Set();

function visit(feature, path) {
  if (visited.has(feature)) return;
  if (path.includes(feature)) {
    const cycle = [...path.slice(path.indexOf(feature)), feature];
    const steps = cycle.slice(1).map((to, index) => `  ${importsByFeature.get(cycle[index]).get(to)} imports ${to}`);
    exitWithError(`These features import each other:\n${steps.join("\n")}`);
  }
  for (const other of importsByFeature.get(feature)?.keys() ?? []) visit(other, [...path, feature]);
  visited.add(feature);
}

for (const feature of importsByFeature.keys()) visit(feature, []);
