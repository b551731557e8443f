/*
 * Builds icons for search, likes and list layouts from path data and shared colors. The two like
 * icons use the same heart, width and weight, so switching state changes the paint and not the
 * outline.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { gray, red } = colors;

export const IconSearchMagnifier = createIcon({ line: shapes.magnifier, width: 20, color: gray.gray600 });
export const IcSearchMagnifierBlack = createIcon({ line: shapes.magnifier, width: 20 });
export const IcSearchBack = createIcon({ line: shapes.left });
export const BtnDeleteSearch = createIcon({
  solid: shapes.circle,
  mark: shapes.innerCross,
  width: 20,
  weight: 1.3,
  color: gray.gray60,
});
export const BtnDeleteGray10 = createIcon({ line: shapes.cross, width: 10, weight: 1.1, color: gray.gray600 });
export const BtnSearchLikeSmallNormal = createIcon({ line: shapes.heart, width: 20, weight: 1.3, color: gray.gray500 });
export const BtnSearchLikeSmallSelected = createIcon({
  solid: shapes.heart,
  width: 20,
  weight: 1.3,
  color: red.red800,
});

/** The layouts of an item list. */
export const Ic2ColumnFilterBtn = createIcon({ line: "M4 4.5h6.5v15H4zM13.5 4.5H20v15h-6.5z", width: 20, weight: 1.2 });
/**
 * Columns 4 wide at x 3, 10 and 17 leave gaps of 3 and end at 21, which keeps the drawing centered
 * on 12.
 */
export const Ic3ColumnFilterBtn = createIcon({
  line: "M3 4.5h4v15H3zM10 4.5h4v15h-4zM17 4.5h4v15h-4z",
  width: 20,
  weight: 1.2,
});
/**
 * The arc stops short of a full circle, and the second subpath puts the corner of the arrowhead
 * near its end.
 */
export const IconRefresh18 = createIcon({ line: "M19.5 12a7.5 7.5 0 1 1-2.3-5.4M18 3.5v4h-4", width: 18, weight: 1.3 });
