import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { gray } = colors;
const ticked = { solid: shapes.circle, mark: shapes.innerCheck, color: gray.gray900 };
const unticked = { line: `${shapes.circle}${shapes.innerCheck}`, color: gray.gray600 };

export const BtnCheckSmallNormal = createIcon({ ...unticked, width: 16, weight: 1.2 });
export const BtnCheckSmallSelected = createIcon({ ...ticked, width: 16, weight: 1.2 });
export const BtnCheckMediumNormal = createIcon({ ...unticked, width: 20, weight: 1.3 });
export const BtnCheckMediumSelected = createIcon({ ...ticked, width: 20, weight: 1.3 });
export const BtnCheckLargeNormal = createIcon({ ...unticked, width: 24 });
export const BtnCheckLargeSelected = createIcon({ ...ticked, width: 24 });
export const RadioMediumNormal = createIcon({ line: shapes.circle, width: 20, weight: 1.3, color: gray.gray600 });
export const RadioMediumSelected = createIcon({
  // The outer edge of the thick line has the same size as the circle above.
  line: "M12 5.2a6.8 6.8 0 1 0 0 13.6 6.8 6.8 0 0 0 0-13.6z",
  width: 20,
  weight: 5,
  color: gray.gray900,
});
export const CheckOptionBlack = createIcon({ line: shapes.check, width: 18 });
export const CheckOptionWhite = createIcon({ line: shapes.check, width: 18, color: "#fff" });
export const IconicCheck2_5 = createIcon({ line: shapes.check, width: 16, weight: 2 });
