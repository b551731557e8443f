/*
 * Gives a brand name a fixed SVG pattern definition, or an empty string for a plain surface; the
 * caller paints with it through `url(#pattern)`, so the definitions share that one id.
 */
import { seededRandom } from "./seededRandom";

/** Surface patterns: light and dark lines and dots over the piece's own colour. */
const PATTERNS = {
  plain: "",
  quilted: `<pattern id="pattern" width="3" height="3" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
    <path d="M0 0H3M0 0V3" stroke="#000" stroke-opacity=".38" stroke-width=".22"/>
    <path d="M0 .24H3M.24 0V3" stroke="#fff" stroke-opacity=".28" stroke-width=".16"/></pattern>`,
  woven: `<pattern id="pattern" width="2.4" height="2.4" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
    <rect width="1.2" height="1.2" fill="#fff" fill-opacity=".16"/>
    <rect x="1.2" y="1.2" width="1.2" height="1.2" fill="#fff" fill-opacity=".16"/>
    <path d="M0 0H2.4M0 1.2H2.4M0 0V2.4M1.2 0V2.4" stroke="#000" stroke-opacity=".3" stroke-width=".12"/></pattern>`,
  printed: `<pattern id="pattern" width="3.2" height="3.2" patternUnits="userSpaceOnUse">
    <circle cx=".8" cy=".8" r=".34" fill="#fff" fill-opacity=".34"/>
    <path d="M2.4 1.8l.5.6-.5.6-.5-.6z" fill="#fff" fill-opacity=".34"/></pattern>`,
} as const;

/**
 * `plain` stands here twice, so it takes two of the five places in the draw. Adding or moving an
 * entry can change the pattern of existing brands.
 */
const NAMES = ["plain", "quilted", "plain", "woven", "printed"] as const;

/** Returns the pattern that all bags of a brand have. */
export function patternOf(brand: string): string {
  return PATTERNS[seededRandom(brand).pick(NAMES)];
}
