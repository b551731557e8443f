import { StyleSheet, Text, View } from "react-native";
import type { Term } from "@/features/paymentTerms/useTermsAgreement";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { PressArea } from "@/ui/press/PressArea";

export const TERMS_TITLE = "필수 약관 동의";
export const TERMS_SUBTITLE = "VESK 내 결제 (구매,환불,페널티 수수료 등) 카드 등록을 위한 필수 약관에 동의해주세요.";

interface TermLinksProps {
  terms: Term[];
  hasFailed: boolean;
  reload: () => void;
  onPressLink: (url: string, title: string) => void;
}

export function TermLinks({ terms, hasFailed, reload, onPressLink }: TermLinksProps) {
  if (hasFailed) return <FailureNotice message="약관을 불러오지 못했습니다." onRetry={reload} isInline />;
  return (
    <View>
      {terms.map(({ id, url, title }) => (
        <PressArea key={id ?? url} role="link" style={styles.link} onPress={() => onPressLink(url, title)}>
          <Text style={styles.title}>{title}</Text>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", paddingVertical: 8 },
  title: { ...fonts.bodyText.regular14, color: colors.gray.gray800, textDecorationLine: "underline" },
});
