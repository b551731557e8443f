import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { formatCount } from "@/ui/format/number";
import { HideSoldCheck } from "@/ui/list/HideSoldCheck";

interface MyLikeSearchOrderProps {
  /** Undefined until it is loaded. */
  count: number | undefined;
  showAll: boolean;
  handleShowAll: () => void;
}

export const MyLikeSearchOrder = memo(function MyLikeSearchOrder({
  count,
  showAll,
  handleShowAll,
}: MyLikeSearchOrderProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.word}>
        상품 <Text style={fonts.body.b13}>{formatCount(count)}</Text>
      </Text>
      <HideSoldCheck isShowAll={showAll} onPress={handleShowAll} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  word: { ...fonts.body.l13, color: colors.gray.gray900 },
});
