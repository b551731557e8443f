import { styledView } from "@/ui/layout/styled";

/** An upright line between the controls of a row. */
export const Rectangle = styledView({
  width: 1,
  alignSelf: "stretch",
  marginHorizontal: 12,
  backgroundColor: "#f4f4f4",
});
