import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconSearchMagnifier } from "@/assets/icons/search";
import { useHomeHeader } from "@/features/home/header/useHomeHeader";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const { HomeMain, LineUpMain } = EnumAmplitudeReferral;

export function HomeHeader() {
  const { onPressSearch } = useHomeHeader();

  return (
    <View style={styles.bar}>
      <PressArea role="link" reach={{ top: 2, bottom: 2 }} style={styles.search} onPress={onPressSearch}>
        <IconSearchMagnifier />
        <Text numberOfLines={1} style={styles.placeholder}>
          브랜드명, 상품명, 사이즈 검색
        </Text>
      </PressArea>
      <HeaderShortcuts screen={HomeMain} lineupEvent={{ screen: LineUpMain }} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  search: {
    flex: 1,
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 2,
    backgroundColor: colors.gray.gray200,
  },
  placeholder: { ...fonts.body.m14, flexShrink: 1, color: colors.gray.gray500 },
});
