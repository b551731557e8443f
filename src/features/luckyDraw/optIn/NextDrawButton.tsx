import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { IconCheckedBell, IconFilledBell } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface NextDrawButtonProps {
  isRegistered?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function NextDrawButton({ isRegistered = false, onPress, style }: NextDrawButtonProps) {
  const Icon = isRegistered ? IconCheckedBell : IconFilledBell;
  const color = isRegistered ? colors.red.red800 : colors.white;
  return (
    <PressArea
      disabled={isRegistered}
      style={[styles.button, isRegistered && styles.registered, style]}
      onPress={onPress}
    >
      <Icon width={18} color={color} />
      <Text style={[fonts.body.b14, { color }]}>
        {isRegistered ? "다음 럭키드로우 알림 등록 완료" : "다음 럭키드로우 알림 받기"}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    backgroundColor: colors.gray.gray900,
  },
  registered: { backgroundColor: "rgba(244, 99, 58, 0.05)" },
});
