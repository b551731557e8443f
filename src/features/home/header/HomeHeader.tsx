import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconSearchMagnifier } from "@/assets/icons/search";
import { useHomeHeader } from "@/features/home/header/useHomeHeader";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { searchBarStyles } from "@/ui/header/searchBar.styles";
import { HiddenHeading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

const { HomeMain, LineUpMain } = EnumAmplitudeReferral;

export function HomeHeader() {
  const { onPressSearch } = useHomeHeader();

  return (
    <View style={searchBarStyles.bar}>
      <HiddenHeading>홈</HiddenHeading>
      <PressArea role="link" reach={{ top: 2, bottom: 2 }} style={searchBarStyles.box} onPress={onPressSearch}>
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
  placeholder: { ...fonts.body.m14, flexShrink: 1, color: colors.gray.gray500 },
});
