import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BottomSheetCTA } from "@/ui/popup/sheet/actions";

/** Stands for a content that does not exist yet. */
export function SheetNotReady({ onClose }: { onClose: () => void }) {
  return (
    <View style={styles.content}>
      <Text style={styles.message}>준비 중입니다.</Text>
      <BottomSheetCTA btnName="닫기" onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  message: { ...fonts.bodyText.medium16, color: colors.gray.gray900, textAlign: "center", paddingVertical: 20 },
});
