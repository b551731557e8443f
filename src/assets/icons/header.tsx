import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";

const share = "M12 14.5V4M8 7.6L12 3.8l4 3.8M5.5 11.5V20h13v-8.5";

export const BtnHeaderBackBlack = createIcon({ line: shapes.left });
export const BtnHeaderBackWhite = createIcon({ line: shapes.left, color: "#fff" });
export const IconicBack = createIcon({ line: shapes.left, weight: 1.8 });
export const BtnTopbarCloseBlack = createIcon({ line: shapes.cross });
export const BtnHeaderCloseBlack = createIcon({ line: shapes.cross });
export const BtnTopbarCheck = createIcon({ line: shapes.check });
export const BtnHeaderOptionBlack = createIcon({ line: shapes.dots, weight: 3 });
export const BtnHeaderShareBlack = createIcon({ line: share });
export const BtnHeaderNotificationBlack = createIcon({ line: shapes.bell });
export const BtnHeaderMessageBlack = createIcon({ line: shapes.bubble });
export const BtnHeaderCategory = createIcon({ line: "M4 6.5h16M4 12h16M4 17.5h10" });
export const BtnHeaderLikeBlackNormal = createIcon({ line: shapes.heart });
export const BtnHeaderLikeBlackSelected = createIcon({ solid: shapes.heart });
export const BtnHeaderLikeWhiteNormal = createIcon({ line: shapes.heart, color: "#fff" });
export const BtnHeaderLikeWhiteSelected = createIcon({ solid: shapes.heart, color: "#fff" });
