/** Features stand in an order: none may come back to itself along its imports. Names a ring where there is one. */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp, projectRoot } from "./lib/processes.mjs";

const root = join(projectRoot, "src/features");

/** The other features that one imports, each with a file that does. */
function importsOf(feature) {
  const files = readdirSync(join(root, feature), { recursive: true }).filter((file) => /\.tsx?$/.test(file));
  const imported = files.flatMap((file) => {
    const matches = readFileSync(join(root, feature, file), "utf8").matchAll(/"@\/features\/(\w+)\//g);
    return [...matches].map(([, other]) => [other, join(feature, file)]);
  });
  return new Map(imported.filter(([other]) => other !== feature));
}

const arrows = new Map(readdirSync(root).map((feature) => [feature, importsOf(feature)]));
const placed = new Set();

function place(feature, above) {
  if (placed.has(feature)) return;
  if (above.includes(feature)) {
    const ring = [...above.slice(above.indexOf(feature)), feature];
    const steps = ring.slice(1).map((to, index) => `  ${arrows.get(ring[index]).get(to)} imports ${to}`);
    giveUp(`These features import each other:\n${steps.join("\n")}`);
  }
  for (const other of arrows.get(feature)?.keys() ?? []) place(other, [...above, feature]);
  placed.add(feature);
}

for (const feature of arrows.keys()) place(feature, []);
