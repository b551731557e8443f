import { StyleSheet, Text } from "react-native";
import { Lines, PlainText, Row } from "@/features/checkout/blocks";
import { ItemThumbnail } from "@/features/payment/item/ItemThumbnail";
import { brandOf, fullNameOf } from "@/features/payment/item/itemTexts";
import type { Purchase } from "@/state/buying/checkout";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { won } from "@/ui/format/number";
import { Conditions } from "@/ui/picture/Conditions";
import { PressArea } from "@/ui/press/PressArea";

interface VeskProductInfoProps {
  item: Purchase["item"];
  onPressProductInfo: () => void;
}

export function VeskProductInfo({ item, onPressProductInfo }: VeskProductInfoProps) {
  return (
    <PressArea style={styles.card} onPress={onPressProductInfo}>
      <ItemThumbnail item={item} size={64} />
      <Lines style={styles.lines}>
        <Text style={styles.bold}>{brandOf(item)}</Text>
        <PlainText numberOfLines={1}>{fullNameOf(item)}</PlainText>
        <Row>
          <Conditions condition={item.condition} />
          <Text style={styles.bold}>{won(item.price)}</Text>
        </Row>
      </Lines>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12, padding: 20 },
  lines: { gap: 2 },
  bold: { ...fonts.label.bold14, color: colors.gray.gray900 },
});
