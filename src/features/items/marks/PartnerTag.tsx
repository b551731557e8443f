import { StyleSheet, Text, View } from "react-native";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";

interface PartnerTagProps {
  sellerId?: string | null;
  marginLeftPixel?: number;
  marginTopPixel?: number;
  marginRightPixel?: number;
  marginBottomPixel?: number;
}

/** The tag on pictures of a partner's items. Renders nothing for other items. */
export function PartnerTag({
  sellerId,
  marginLeftPixel = 8,
  marginTopPixel = 10,
  marginRightPixel = 0,
  marginBottomPixel = 0,
}: PartnerTagProps) {
  if (!isExternalItemSeller(sellerId)) return null;
  const margins = {
    marginLeft: Math.max(0, marginLeftPixel),
    marginTop: Math.max(0, marginTopPixel),
    marginRight: Math.max(0, marginRightPixel),
    marginBottom: Math.max(0, marginBottomPixel),
  };
  return (
    <View pointerEvents="none" style={[styles.tag, margins]}>
      <Text style={styles.name}>오라델 카페</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: "absolute",
    top: 0,
    left: 0,
    zIndex: 1,
    width: 60,
    height: 22,
    borderRadius: 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.green.green800,
  },
  name: { fontFamily: "Pretendard-Bold", fontSize: 10, lineHeight: 14, color: colors.white },
});
