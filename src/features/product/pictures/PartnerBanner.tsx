import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** Names the partner that sells the item. Renders nothing for other items. */
export const PartnerBanner = memo(function PartnerBanner({ sellerId }: { sellerId?: string }) {
  if (!isExternalItemSeller(sellerId)) return null;
  return (
    <Text style={styles.strip}>
      <Text style={styles.name}>오라델 카페</Text> 판매 상품입니다.
    </Text>
  );
});

const styles = StyleSheet.create({
  strip: {
    ...fonts.bodyText.medium14,
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 9,
    textAlign: "center",
    color: colors.white,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  name: { color: colors.green.green600 },
});
