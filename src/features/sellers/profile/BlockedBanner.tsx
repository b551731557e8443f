import { StyleSheet, Text, View } from "react-native";
import { IconInfo12White } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function BlockedBanner() {
  return (
    <View pointerEvents="none" style={styles.banner}>
      <IconInfo12White />
      <Text style={styles.words}>내가 차단한 사용자입니다.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 28,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    marginBottom: 12,
    backgroundColor: colors.red.red600,
  },
  words: { ...fonts.body.m12, color: colors.white },
});
