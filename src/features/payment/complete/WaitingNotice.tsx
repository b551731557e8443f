import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { LoadingDots } from "@/ui/button/LoadingDots";

interface WaitingNoticeProps {
  title: string;
  subtitle: string;
}

/** Fills the screen while the result of a payment is requested. */
export function WaitingNotice({ title, subtitle }: WaitingNoticeProps) {
  return (
    <View style={styles.middle}>
      <LoadingDots width={48} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

/** Replaces a provider's page after it has ended. */
export function CheckingPayment() {
  return <WaitingNotice title="결제 결과를 확인하고 있습니다." subtitle="잠시만 기다려주세요." />;
}

const { gray } = colors;

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 },
  title: { ...fonts.title.m22, marginTop: 24, textAlign: "center", color: gray.gray900 },
  subtitle: { ...fonts.bodyText.regular15, marginTop: 10, textAlign: "center", color: gray.gray700 },
});
