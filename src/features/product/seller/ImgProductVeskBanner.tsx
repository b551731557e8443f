import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { ImgGuarantee } from "@/assets/images/illustrations";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const RATIO = 3.25;

/** The banner about inspection and safe payment. */
export function ImgProductVeskBanner() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.banner, { height: width / RATIO }]}>
      <View style={styles.texts}>
        <Text style={styles.title}>정품 검수부터 안전 결제까지</Text>
        <Text style={styles.text}>전문 검수자가 정가품 여부를 확인해 드려요</Text>
      </View>
      <ImgGuarantee width={72} background={colors.beige.beige200} accent={colors.beige.beige400} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    backgroundColor: colors.beige.beige100,
  },
  texts: { flexShrink: 1, gap: 4 },
  title: { ...fonts.label.bold18, color: colors.gray.gray900 },
  text: { ...fonts.bodyText.regular13, color: colors.gray.gray800 },
});
