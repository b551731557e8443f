import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { styledView } from "@/ui/layout/styled";

/** Fills the remaining height and centres its content. */
export const LogoWrap = styledView({ flex: 1, alignItems: "center", justifyContent: "center" });

export const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white },
  closeRow: { height: 56, alignItems: "flex-end", justifyContent: "center", paddingHorizontal: 16 },
  notice: { alignItems: "center", gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  noticeTitle: { ...fonts.title.b18, color: colors.gray.gray900 },
  noticeText: { ...fonts.bodyText.regular14, color: colors.gray.gray700 },
  buttons: { gap: 8, paddingHorizontal: 20, paddingTop: 12 },
  button: { height: 52, borderRadius: 6, alignItems: "center", justifyContent: "center" },
  logo: { position: "absolute", left: 20 },
  label: fonts.label.semiBold16,
  or: { flexDirection: "row", alignItems: "center", gap: 12, marginVertical: 8 },
  orLine: { flex: 1, height: 1, backgroundColor: colors.gray.gray300 },
  orText: { ...fonts.bodyText.regular13, color: colors.gray.gray600 },
  round: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.black,
  },
});
