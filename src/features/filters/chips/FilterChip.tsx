import { StyleSheet, Text } from "react-native";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface FilterChipProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

const reach = { top: 6, bottom: 6 };

/** Shows the current choice of one filter option and opens its panel. */
export function FilterChip({ title, isChosen, onPress }: FilterChipProps) {
  return (
    <PressArea reach={reach} style={[styles.chip, isChosen && styles.chosenChip]} onPress={onPress}>
      <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
      <BtnArrowDropdownDownGray width={12} />
    </PressArea>
  );
}

/** A chip that is on or off. */
export function FilterSwitchChip({ title, isChosen, onPress }: FilterChipProps) {
  return (
    <PressArea
      role="switch"
      aria-checked={isChosen}
      reach={reach}
      style={[styles.chip, isChosen && styles.chosenChip]}
      onPress={onPress}
    >
      <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray.gray300,
  },
  chosenChip: { borderColor: colors.gray.gray900 },
  title: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  chosenTitle: { ...fonts.bodyText.medium13, color: colors.gray.gray900 },
});
