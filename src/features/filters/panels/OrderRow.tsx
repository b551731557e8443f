import { StyleSheet } from "react-native";
import { fonts } from "@/tokens/fonts";
import { RadioRow } from "@/ui/choice/RadioRow";

interface OrderRowProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One option in a list of sort orders. */
export function OrderRow({ title, isChosen, onPress }: OrderRowProps) {
  return (
    <RadioRow
      variant="tick"
      markAt="end"
      label={title}
      checked={isChosen}
      style={styles.row}
      labelStyle={fonts.label.semiBold16}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 12, paddingHorizontal: 20 } });
