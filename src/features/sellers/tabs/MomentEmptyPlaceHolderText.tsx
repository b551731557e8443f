import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** Shown if a user has no posts. */
export function MomentEmptyPlaceHolderText() {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.box, { height: height - 345 }]}>
      <Text style={styles.words}>등록된 스타일이 없습니다.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  words: { ...fonts.body.l14, color: colors.gray.gray500 },
});
