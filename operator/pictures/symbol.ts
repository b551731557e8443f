/*
 * Draws a shortcut's icon in the middle of a rounded tile with its own background colour.
 */
import type { ShortcutSymbol } from "../world/images";
import { type IconName, iconBody } from "./icons";

const SYMBOLS: Record<ShortcutSymbol, readonly [icon: IconName, background: string]> = {
  calendar: ["spiral-calendar", "#e7ecef"],
  crown: ["crown", "#f2ead9"],
  gift: ["wrapped-gift", "#f1e4e0"],
  guide: ["bookmark-tabs", "#e8ebe2"],
  ticket: ["ticket", "#ece6f0"],
};

export function symbol(name: ShortcutSymbol): string {
  const [icon, background] = SYMBOLS[name];
  // The white square shows at the tile's rounded corners. The icon grows from 32 to 32 × 1.625 =
  // 52, which leaves 24 on each side.
  return `<rect width="100" height="100" fill="#fff"/>
    <rect width="100" height="100" rx="16" fill="${background}"/>
    <g transform="translate(24 24) scale(1.625)">${iconBody(icon)}</g>`;
}
