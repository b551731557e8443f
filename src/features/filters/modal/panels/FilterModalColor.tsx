import { useQuery } from "@apollo/client/react";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { USER_LIST_COLORS } from "@/api/graphql/documents/color";
import { CheckOptionBlack, CheckOptionWhite } from "@/assets/icons/checks";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import type { FilterColor } from "@/state/search/filterState";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { chunked } from "@/ui/list/arrays";
import { PressArea } from "@/ui/press/PressArea";

const COLORS_IN_A_ROW = 5;

const metals: Partial<Record<FilterColor["type"], readonly [string, string]>> = {
  GOLD: ["rgba(236,186,89,1)", "rgba(244,222,123,1)"],
  SILVER: ["rgba(195,195,195,1)", "rgba(233,233,233,1)"],
};

export function FilterModalColor() {
  const { data, error, refetch } = useQuery(USER_LIST_COLORS);
  const { isPicked, onHandlePressColor } = useFilterModalColor();

  return (
    <>
      <FilterModalDraggable />
      {error && (
        <FailureNotice message="색상을 불러오지 못했습니다." onRetry={() => refetch().catch(() => undefined)} />
      )}
      {chunked(data?.userListColors ?? [], COLORS_IN_A_ROW).map((row) => (
        <View key={row[0]?.type} style={styles.row}>
          {row.map((color) => (
            <FilterModalColorOption
              key={color.type}
              color={color}
              isPicked={isPicked(color)}
              onPress={() => onHandlePressColor(color)}
            />
          ))}
        </View>
      ))}
      <FilterModalFooter />
    </>
  );
}

function useFilterModalColor() {
  const { state, change } = useShownFilter();

  return {
    isPicked: (color: FilterColor) => state.selectedColorFilterArray.some(({ type }) => type === color.type),
    onHandlePressColor: (color: FilterColor) =>
      change(({ selectedColorFilterArray: selected }) => {
        const others = selected.filter(({ type }) => type !== color.type);
        return { selectedColorFilterArray: others.length < selected.length ? others : [...selected, color] };
      }),
  };
}

interface OptionProps {
  color: FilterColor;
  isPicked: boolean;
  onPress: () => void;
}

function FilterModalColorOption({ color, isPicked, onPress }: OptionProps) {
  const { type, rColor, gColor, bColor, nameForKorean } = color;
  const diameter = (useWindowDimensions().width - 144) / COLORS_IN_A_ROW;
  const plain = `rgba(${rColor},${gColor},${bColor},1)`;
  const isDrawable = [rColor, gColor, bColor].every((part) => typeof part === "number");
  const Check = type === "WHITE" ? CheckOptionBlack : CheckOptionWhite;

  return (
    <PressArea role="checkbox" aria-checked={isPicked} label={nameForKorean} style={styles.cell} onPress={onPress}>
      {isDrawable && (
        <>
          <LinearGradient
            colors={metals[type] ?? [plain, plain]}
            style={[
              styles.swatch,
              { width: diameter, height: diameter, borderRadius: diameter / 2 },
              type === "WHITE" && styles.outlined,
            ]}
          >
            {isPicked && <Check />}
          </LinearGradient>
          <Text style={styles.name}>{nameForKorean}</Text>
        </>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 20, paddingBottom: 16 },
  cell: { width: `${100 / COLORS_IN_A_ROW}%`, alignItems: "center", gap: 6 },
  swatch: { alignItems: "center", justifyContent: "center" },
  outlined: { borderWidth: 1, borderColor: colors.gray.gray300 },
  name: { ...fonts.body.l13, color: colors.gray.gray900 },
});
