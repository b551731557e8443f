import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";

interface InitialMarkProps {
  /** The name of a bank, a card company or a brand. */
  name: string;
  size?: number;
  color?: string;
  isRound?: boolean;
}

/** A logo with the first letter of the name. */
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
