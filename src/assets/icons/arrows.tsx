import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { gray, red, blue } = colors;

export const BtnArrowMoreBlack = createIcon({ line: shapes.right, width: 16, weight: 1.3 });
export const BtnArrowMoreMyBlack = createIcon({ line: shapes.right, width: 18, weight: 1.3 });
export const BtnMoreSmall = createIcon({ line: shapes.right, width: 12, weight: 1.2, color: gray.gray600 });
export const IconicArrowRight2_5 = createIcon({ line: shapes.right, width: 16, weight: 1.6 });
export const IconArrowStep = createIcon({ line: shapes.right, width: 12, weight: 1.2, color: gray.gray500 });
export const IcSortArrow = createIcon({ line: shapes.down, width: 12, weight: 1.3 });
export const BtnArrowDropdownDownBlack = createIcon({ line: shapes.down, width: 18, weight: 1.3 });
export const BtnArrowDropdownUpBlack = createIcon({ line: shapes.up, width: 18, weight: 1.3 });
export const BtnArrowDropdownDownGray = createIcon({ line: shapes.down, width: 18, weight: 1.3, color: gray.gray600 });
export const BtnArrowDropdownUpGray = createIcon({ line: shapes.up, width: 18, weight: 1.3, color: gray.gray600 });

/** The change of a brand's rank. */
export const BrandArrowUp = createIcon({ solid: "M12 7l6 9H6z", width: 12, weight: 0.8, color: red.red800 });
export const BrandArrowDown = createIcon({ solid: "M12 17L6 8h12z", width: 12, weight: 0.8, color: blue.blue700 });
export const BrandArrowDash = createIcon({ line: "M6 12h12", width: 12, color: gray.gray500 });
export const BrandArrowNew = createIcon({
  line: "M2 16V8l5 8V8M15 8h-4.5v8H15M10.5 12h4M17.5 8l1.3 8 1.7-6 1.7 6L23 8",
  width: 18,
  weight: 1.2,
  color: red.red800,
});
