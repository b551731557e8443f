import { StyleSheet, Text, View } from "react-native";
import { ImgDocument } from "@/assets/images/illustrations";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** Tells how the copied post comes onto the board. */
export function PopupContentCafeCopy() {
  return (
    <View style={styles.content}>
      <ImgDocument />
      <Text style={styles.title}>판매글이 복사되었습니다.</Text>
      <Text style={styles.text}>게시판으로 이동 후 화면을</Text>
      <Text style={styles.text}>2초간 꾸-욱 눌러 붙여넣기 해주세요.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: "100%", alignItems: "center" },
  title: { ...fonts.body.b15, marginTop: 8, marginBottom: 4, color: colors.gray.gray900 },
  text: { ...fonts.body.l13, color: colors.gray.gray900 },
});
