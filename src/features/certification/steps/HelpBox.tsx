import { StyleSheet, Text, View } from "react-native";
import { useChannelTalk } from "@/features/certification/steps/useChannelTalk";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

export function HelpBox() {
  const openChat = useChannelTalk();
  return (
    <View style={styles.box}>
      <Text style={styles.question}>인증에 어려움이 있으신가요?</Text>
      <PressArea reach={14} onPress={openChat}>
        <Text style={styles.link}>문의하기</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: 16,
    padding: 14,
    backgroundColor: designColors.Gray[20],
  },
  question: { ...appFontStyle.Body["13_Regular"], color: designColors.Gray[75] },
  link: { ...appFontStyle.Body["13_SemiBold"], color: designColors.Gray[90], textDecorationLine: "underline" },
});
