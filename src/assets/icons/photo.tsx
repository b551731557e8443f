/*
 * Builds the photo icons once, when the module loads, by handing createIcon path data, sizes and
 * colors. Outlines and grays come from shared tables, so a change there also reaches icons of
 * other files.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { gray } = colors;

export const IconicPhotoMark = createIcon({
  line: `${shapes.box}M4.5 16.5l4.7-4.7 3.6 3.6 2.4-2.4 4.3 4.2M15.3 8.3v.01`,
  color: gray.gray500,
});
export const IconCamera = createIcon({
  line: "M3.5 7.5h4L9.3 5h5.4l1.8 2.5h4v12h-17zM12 10a3.3 3.3 0 1 0 0 6.6 3.3 3.3 0 0 0 0-6.6z",
});
export const BtnUploadPhotoDelete = createIcon({ solid: shapes.circle, mark: shapes.innerCross, color: gray.gray900 });
export const BtnUploadPhotoEdit = createIcon({
  solid: shapes.circle,
  mark: "M8 16l.6-2.6 5.9-5.9 2 2-5.9 5.9z",
  weight: 1.2,
  color: gray.gray900,
});
export const IconAdd12 = createIcon({ line: shapes.plus, width: 12, weight: 1.2 });
/**
 * The rear frame is only a left and a top edge, so it never crosses the front square. The plus is
 * centered on (14, 14), the middle of that square.
 */
export const IconSeveralPhotos = createIcon({
  line: "M8 8h12v12H8zM4 16V4h12M14 11.5v5M11.5 14h5",
  width: 18,
  weight: 1.3,
  color: "#fff",
});
export const BtnStyleAdd = createIcon({ line: shapes.plus, color: gray.gray600 });
export const IconAddPhoto = createIcon({ line: shapes.plus, color: gray.gray500 });
