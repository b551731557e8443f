import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

interface Props {
  onRetry: () => void;
}

export function HomeUnreachable({ onRetry }: Props) {
  return (
    <View style={styles.root}>
      <Text style={styles.message}>상품을 불러오지 못했습니다.</Text>
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryLabel}>다시 시도</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: "center", justifyContent: "center" },
  message: { ...fonts.body.m15, color: colors.gray.gray800 },
  retry: { minHeight: 44, marginTop: 8, paddingHorizontal: 24, justifyContent: "center" },
  retryLabel: { ...fonts.body.b15, color: colors.black, textDecorationLine: "underline" },
});
