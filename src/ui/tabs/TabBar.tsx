import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export const TAB_BAR_HEIGHT = 44;

interface TabBarProps {
  labels: readonly string[];
  index: number;
  onPress: (index: number) => void;
}

export function TabBar({ labels, index, onPress }: TabBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {labels.map((label, place) => (
        <PressArea
          key={label}
          role="tab"
          aria-selected={place === index}
          reach={{ left: 12, right: 12 }}
          style={styles.tab}
          onPress={() => onPress(place)}
        >
          <Text style={[styles.label, place === index && styles.shownLabel]}>{label}</Text>
          {place === index && <View style={styles.underline} />}
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: TAB_BAR_HEIGHT,
    flexDirection: "row",
    gap: 24,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  tab: { justifyContent: "center" },
  label: { ...fonts.label.bold17, color: colors.gray.gray500 },
  shownLabel: { color: colors.gray.gray900 },
  underline: { position: "absolute", left: 0, right: 0, bottom: 0, height: 2, backgroundColor: colors.gray.gray900 },
});
