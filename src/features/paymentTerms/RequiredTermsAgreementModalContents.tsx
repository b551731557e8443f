import { StyleSheet, Text, View } from "react-native";
import { TERMS_SUBTITLE, TERMS_TITLE, TermLinks } from "@/features/paymentTerms/TermLinks";
import { useTermsAgreement } from "@/features/paymentTerms/useTermsAgreement";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { Heading } from "@/ui/heading/Heading";

interface RequiredTermsProps {
  onPressLink: (url: string, title: string) => void;
  /** Runs after the server has stored the agreement. */
  onPressButton: () => void;
}

export function RequiredTermsAgreementModalContents({ onPressLink, onPressButton }: RequiredTermsProps) {
  const { list, isWaiting, agree } = useTermsAgreement(onPressButton);

  return (
    <>
      <Heading style={styles.title}>{TERMS_TITLE}</Heading>
      <Text style={styles.text}>{TERMS_SUBTITLE}</Text>
      <TermLinks {...list} onPressLink={onPressLink} />
      <View style={styles.button}>
        <VeskButton text="모두 동의 후 계속" sizeType="XLarge" isLoading={isWaiting} onPress={agree} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...appFontStyle.Title["20_SemiBold"], marginTop: 8, color: designColors.Gray[90] },
  text: { ...appFontStyle.Body["14_Regular"], marginTop: 8, marginBottom: 16, color: designColors.Gray[75] },
  button: { flexDirection: "row", marginTop: 24 },
});
