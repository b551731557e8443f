import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";

/** Styles of the header on Home and in the search: a gray box that looks like an input, and icons beside it. */
export const searchBarStyles = StyleSheet.create({
  bar: {
    width: "100%",
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  box: {
    flex: 1,
    minWidth: 0,
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 2,
    backgroundColor: colors.gray.gray200,
  },
});
