/*
 * Builds the tab bar icons in pairs, one for the selected tab and one for the others. A pair
 * reuses the same path data, so the icon keeps its place when the tab changes.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";

const house = "M4 10.4L12 4l8 6.4V20h-5.4v-5.4H9.4V20H4z";
const plus = "M12 8.4v7.2M8.4 12h7.2";
const person = "M12 4a3.8 3.8 0 1 0 0 7.6A3.8 3.8 0 0 0 12 4zM4.6 20c.4-3.4 3.4-5.4 7.4-5.4s7 2 7.4 5.4z";

export const BtnMenuHomeSelected = createIcon({ solid: house, weight: 1.2 });
export const BtnMenuHomeNormal = createIcon({ line: house, weight: 1.2 });
/**
 * The handle of the magnifier is an open line that a fill cannot show, so selection is marked by
 * weight instead: 2.2 against 1.2.
 */
export const BtnMenuShopSelected = createIcon({ line: shapes.magnifier, weight: 2.2 });
export const BtnMenuShopNormal = createIcon({ line: shapes.magnifier, weight: 1.2 });
export const BtnMenuSellSelected = createIcon({ solid: shapes.box, mark: plus, weight: 1.2 });
export const BtnMenuSellNormal = createIcon({ line: `${shapes.box}${plus}`, weight: 1.2 });
/**
 * This is the selected half of the pair, solid like the other filled tab icons.
 */
export const BtnMenuLike = createIcon({ solid: shapes.heart, weight: 1.4 });
export const BtnMenuLikeNormal = createIcon({ line: shapes.heart, weight: 1.4 });
export const BtnMenuMySelected = createIcon({ solid: person, weight: 1.2 });
export const BtnMenuMyNormal = createIcon({ line: person, weight: 1.2 });
