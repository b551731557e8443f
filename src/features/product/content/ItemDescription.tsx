import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const COLLAPSED_HEIGHT = 180;
/** The height of eight lines. Taller texts are collapsed. */
const LONG_HEIGHT = 176;

/** The seller's description. A long text is collapsed at first. */
export function ItemDescription({ text }: { text: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [height, setHeight] = useState(0);
  const isLong = height > LONG_HEIGHT;

  return (
    <View style={styles.space}>
      <View style={!isExpanded && styles.collapsed}>
        <Text style={styles.text} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {text}
        </Text>
        {isLong && !isExpanded && <LinearGradient colors={fade} style={styles.fade} />}
      </View>
      {isLong && (
        <PressArea aria-expanded={isExpanded} style={styles.button} onPress={() => setIsExpanded(!isExpanded)}>
          <Text style={styles.label}>{isExpanded ? "상품 설명 접기" : "상품 설명 더보기"}</Text>
          {isExpanded ? <BtnArrowDropdownUpBlack /> : <BtnArrowDropdownDownBlack />}
        </PressArea>
      )}
    </View>
  );
}

const fade = ["rgba(255, 255, 255, 0)", colors.white] as const;

const styles = StyleSheet.create({
  space: { marginTop: 28 },
  collapsed: { maxHeight: COLLAPSED_HEIGHT, overflow: "hidden" },
  text: { ...fonts.bodyText.regular16, color: colors.gray.gray900 },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 40, pointerEvents: "none" },
  button: {
    marginTop: 20,
    paddingVertical: 12,
    paddingHorizontal: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray900,
  },
  label: { ...fonts.bodyText.medium15, color: colors.gray.gray900 },
});
