import { StyleSheet, Text, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { THE_FAQ } from "@/navigation/links/webPages";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";

export function FooterFAQSection() {
  const navigate = useTypeCastedNavigate();

  return (
    <View style={styles.section}>
      <Text style={styles.question}>궁금한 내용이 있으신가요?</Text>
      <View style={styles.button}>
        <VeskButton
          text="자주 묻는 질문"
          sizeType="Large"
          colorType="Gray"
          onPress={() => navigate(EnumScreenNames.ScreenCommonWebView, { path: THE_FAQ })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    alignItems: "center",
    gap: 16,
    marginTop: 32,
    paddingVertical: 32,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray200,
  },
  question: { ...fonts.body.b16, color: colors.gray.gray900 },
  button: { width: "100%", flexDirection: "row" },
});
