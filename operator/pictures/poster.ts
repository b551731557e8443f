import type { Poster } from "../world/images";
import { lettering } from "./lettering";
import { drawPiece } from "./piece";
import { groundOf, shadow, studio } from "./studio";

/** A banner: words at the left, a piece at the right. */
export function poster({ title, subtitle = "", kind, color, height = 100 }: Poster): string {
  const size = Math.min(height * 0.78, 46);
  const foot = height * 0.9;
  const words = { x: 30, width: 48, color: "#2b2622" };
  return studio(
    groundOf(title),
    height,
    `${shadow(76, foot, size)}
    <g transform="translate(76 ${foot}) scale(${(size / 32).toFixed(3)}) translate(-16 -30)">
      ${drawPiece({ type: "piece", kind, color, house: "", model: title })}</g>
    ${lettering(title, { ...words, y: height * 0.52, height: Math.min(8, height * 0.22) })}
    ${lettering(subtitle, { ...words, y: height * 0.52 + 6, height: 3.2, color: "#8a8178" })}`,
  );
}
