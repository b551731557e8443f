import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { red } = colors;

export const BtnMomentListLikeNormal = createIcon({ line: shapes.heart, width: 18, weight: 1.3 });
export const BtnMomentListLikeSelected = createIcon({ solid: shapes.heart, width: 18, weight: 1.3, color: red.red800 });
export const IconMomentListComment = createIcon({ line: shapes.bubble, width: 18, weight: 1.3 });
export const BtnMomentDetailLikeNormal = createIcon({ line: shapes.heart, width: 26, height: 22 });
export const BtnMomentDetailLikeSelected = createIcon({
  solid: shapes.heart,
  width: 26,
  height: 22,
  color: red.red800,
});
export const BtnMomentDetailComment = createIcon({ line: shapes.bubble, width: 24 });
export const BtnMomentDetailOption = createIcon({ line: shapes.dots, weight: 3 });
export const MomontPhotoMore = createIcon({ line: "M8 8h12v12H8zM4 16V4h12", width: 18, weight: 1.4, color: "#fff" });
