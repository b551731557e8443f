import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function MomentDetailContent({ content, viewCount }: { content: string; viewCount: number }) {
  return (
    <View style={styles.block}>
      {content ? <Text style={styles.content}>{content}</Text> : null}
      <Text style={styles.views}>조회 {viewCount}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, paddingTop: 16, paddingBottom: 20, paddingHorizontal: 16 },
  content: { ...fonts.body.l16, lineHeight: 26, color: colors.gray.gray900 },
  views: { ...fonts.body.l14, color: colors.gray.gray500 },
});
