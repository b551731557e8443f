import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";

interface InitialMarkProps {
  /** A bank, a card or a brand. */
  name: string;
  size?: number;
  color?: string;
  isRound?: boolean;
}

/** Stands for a house by its first letter, in its colour. */
export function InitialMark({ name, size = 32, color = colors.gray.gray900, isRound = false }: InitialMarkProps) {
  return (
    <View
      role="img"
      aria-label={name}
      style={[
        styles.tile,
        { width: size, height: size, borderRadius: isRound ? size / 2 : size / 5, backgroundColor: color },
      ]}
    >
      <Text style={[styles.letter, { fontSize: size * 0.5, lineHeight: size * 0.7 }]}>{name.charAt(0)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: "center", justifyContent: "center" },
  letter: { fontFamily: "Pretendard-Bold", color: colors.white },
});
