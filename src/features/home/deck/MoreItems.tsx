import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface MoreItemsProps {
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** The footer of an infinite grid: a spinner, or a retry button after a failure. */
export function MoreItems({ isLoading, hasFailed, retry }: MoreItemsProps) {
  return (
    <View style={styles.foot}>
      {hasFailed ? (
        <PressArea reach={12} onPress={retry}>
          <Text style={styles.retry}>상품 더 불러오기</Text>
        </PressArea>
      ) : (
        isLoading && <ActivityIndicator color={colors.gray.gray500} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { height: 64, alignItems: "center", justifyContent: "center" },
  retry: { ...fonts.body.m14, color: colors.gray.gray700, textDecorationLine: "underline" },
});
