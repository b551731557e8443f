import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";

export const BtnHeaderBackBlack = createIcon({ line: shapes.back });
export const BtnHeaderBackWhite = createIcon({ line: shapes.back, color: "#fff" });
export const IconicBack = createIcon({ line: shapes.back, weight: 1.8 });
export const BtnTopbarCloseBlack = createIcon({ line: shapes.cross });
export const BtnHeaderCloseBlack = createIcon({ line: shapes.cross });
export const BtnHeaderLikeBlackNormal = createIcon({ line: shapes.heart });
export const BtnHeaderLikeBlackSelected = createIcon({ solid: shapes.heart });
export const BtnHeaderLikeWhiteNormal = createIcon({ line: shapes.heart, color: "#fff" });
export const BtnHeaderLikeWhiteSelected = createIcon({ solid: shapes.heart, color: "#fff" });
