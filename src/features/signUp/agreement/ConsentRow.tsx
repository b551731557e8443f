import { StyleSheet, Text, View } from "react-native";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { Consent } from "@/features/signUp/agreement/consents";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { PressArea } from "@/ui/press/PressArea";

interface ConsentRowProps {
  consent: Consent;
  isGiven: boolean;
  onPress: () => void;
}

export function ConsentRow({ consent: { label, hint, page }, isGiven, onPress }: ConsentRowProps) {
  return (
    <View style={styles.row}>
      <CheckBox label={label} checked={isGiven} style={styles.choice} onPress={onPress}>
        <View style={styles.words}>
          <Text style={styles.label}>{label}</Text>
          {hint && <Text style={styles.hint}>{hint}</Text>}
        </View>
      </CheckBox>
      {page && <ReadLink {...page} />}
    </View>
  );
}

function ReadLink({ url, event }: NonNullable<Consent["page"]>) {
  const logEvent = useLogEvent();

  function read() {
    handleOpenStackWebview(url);
    logEvent({ event_id: event, screen: EnumAmplitudeReferral.LoginPage });
  }

  return (
    <PressArea role="link" reach={{ top: 12, right: 16, bottom: 12, left: 8 }} onPress={read}>
      <Text style={styles.link}>보기</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  choice: { flex: 1, alignItems: "flex-start", paddingVertical: 11 },
  words: { flex: 1 },
  label: { ...fonts.body.l14, lineHeight: 22, color: colors.gray.gray900 },
  hint: { ...fonts.body.l12, lineHeight: 18, marginTop: 2, color: colors.gray.gray600 },
  link: { ...fonts.body.l13, color: colors.gray.gray600, textDecorationLine: "underline" },
});
