import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

/** The icons in use, in the order of the icon set's file. Each is drawn on a square of 32. */
const NAMES = [
  "backpack",
  "billed-cap",
  "bookmark-tabs",
  "briefcase",
  "cat-face",
  "clutch-bag",
  "coat",
  "crown",
  "dog-face",
  "dress",
  "flat-shoe",
  "gem-stone",
  "handbag",
  "high-heeled-shoe",
  "jeans",
  "luggage",
  "mans-shoe",
  "potted-plant",
  "prayer-beads",
  "purse",
  "ring",
  "running-shoe",
  "scarf",
  "spiral-calendar",
  "sunflower",
  "sunglasses",
  "t-shirt",
  "teddy-bear",
  "ticket",
  "tulip",
  "watch",
  "womans-boot",
  "womans-clothes",
  "womans-sandal",
  "wrapped-gift",
] as const;

export type IconName = (typeof NAMES)[number];

/** Removed, because they are hardly visible and take five sixths of the browser's drawing time. */
const SHADOWS = / filter="url\([^)]*\)"|<filter.*?<\/filter>/g;

/**
 * Cuts the icons out of the set's file in one pass, because parsing the whole file (100 MB) takes a second. Called when
 * the first picture is requested.
 */
function readIcons(): ReadonlyMap<IconName, string> {
  const set = readFileSync(createRequire(import.meta.url).resolve("@iconify-json/fluent-emoji/icons.json"));
  let position = 0;
  return new Map(
    NAMES.map((name) => {
      const start = set.indexOf("{", set.indexOf(`"${name}": {`, position));
      position = set.indexOf("}", start) + 1;
      const icon: { body: string } = JSON.parse(set.toString("utf8", start, position));
      return [name, icon.body.replace(SHADOWS, "")];
    }),
  );
}

let bodies: ReadonlyMap<IconName, string> | undefined;

export function iconBody(name: IconName): string {
  bodies ??= readIcons();
  return bodies.get(name) ?? "";
}
