import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";

/** The header of Home and of the search: a grey box that looks like a field, beside the shortcuts. */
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
