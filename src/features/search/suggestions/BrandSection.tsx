import { StyleSheet, Text, View } from "react-native";
import { BtnSearchLikeSmallNormal, BtnSearchLikeSmallSelected } from "@/assets/icons/search";
import { SuggestionSection } from "@/features/search/suggestions/SuggestionSection";
import type { useSearchTypingResult } from "@/features/search/suggestions/useSearchTypingResult";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

type TypingResult = ReturnType<typeof useSearchTypingResult>;

interface BrandSectionProps extends Pick<TypingResult, "onPressFollowBtn" | "goBrandEndPage"> {
  designers: TypingResult["filteredDesigners"];
}

export function BrandSection({ designers, onPressFollowBtn, goBrandEndPage }: BrandSectionProps) {
  if (designers.length === 0) return null;
  return (
    <SuggestionSection title="브랜드">
      {designers.map(({ id, name, localizedName, isFollowed }) => {
        const Heart = isFollowed ? BtnSearchLikeSmallSelected : BtnSearchLikeSmallNormal;
        return (
          <View key={id} style={styles.row}>
            <PressArea style={styles.names} onPress={() => goBrandEndPage(id ?? "")}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text numberOfLines={1} style={styles.localizedName}>
                {localizedName}
              </Text>
            </PressArea>
            <PressArea
              label={`${localizedName || name} 관심 브랜드`}
              role="switch"
              aria-checked={Boolean(isFollowed)}
              reach={12}
              onPress={() => onPressFollowBtn(id ?? "", Boolean(isFollowed))}
            >
              <Heart />
            </PressArea>
          </View>
        );
      })}
    </SuggestionSection>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: "row", alignItems: "center", gap: 16 },
  names: { flex: 1, minWidth: 0, height: "100%", flexDirection: "row", alignItems: "center", gap: 8 },
  name: { ...fonts.body.b16, flexShrink: 1, color: colors.gray.gray900 },
  localizedName: { ...fonts.body.l13, flexShrink: 1, color: colors.gray.gray600 },
});
