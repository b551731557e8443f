import { colors } from "@/tokens/colors";
import { styledView } from "@/ui/layout/styled";

/** A vertical line between the buttons of a row. */
export const Rectangle = styledView({
  width: 1,
  alignSelf: "stretch",
  marginHorizontal: 12,
  backgroundColor: colors.gray.gray200,
});
