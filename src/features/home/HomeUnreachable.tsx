import { ScrollView, StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface Props {
  onRetry: () => void;
}

/** Says that there is nothing to show yet. Pulling asks again, as does the button. */
export function HomeUnreachable({ onRetry }: Props) {
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}
    >
      <Text style={styles.message}>상품을 불러오지 못했습니다.</Text>
      <PressArea reach={4} onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryLabel}>다시 시도</Text>
      </PressArea>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  message: { ...fonts.body.m15, color: colors.gray.gray800 },
  retry: {
    height: 40,
    paddingHorizontal: 20,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.gray.gray400,
  },
  retryLabel: { ...fonts.body.m14, color: colors.gray.gray900 },
});
