import { useEffect } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { onRecovery } from "@/api/recovery";
import { allowSignInPrompt } from "@/session/signInPrompt";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface FailureNoticeProps {
  message: string;
  /** Omit this if a retry cannot help. */
  onRetry?: () => unknown;
  onBack?: () => void;
  onHome?: () => void;
  /** Shows the notice in one line, for example instead of a form field. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows an error message with a retry button. It also retries by itself when the server answers again. */
export function FailureNotice({ message, onRetry, onBack, onHome, isInline, style }: FailureNoticeProps) {
  const retry = useStableCallback(() => onRetry?.());
  useEffect(() => onRecovery(retry), [retry]);

  function pressRetry() {
    allowSignInPrompt();
    return retry();
  }

  return (
    <View style={[isInline ? styles.line : styles.notice, style]}>
      <Text style={isInline ? styles.lineMessage : styles.message}>{message}</Text>
      <View style={styles.choices}>
        {onBack && <Choice label="돌아가기" onPress={onBack} />}
        {onHome && <Choice label="홈으로 가기" onPress={onHome} />}
        {onRetry && <Choice label="다시 시도" onPress={pressRetry} />}
      </View>
    </View>
  );
}

function Choice({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PressArea reach={4} onPress={onPress} style={styles.choice}>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12, paddingVertical: 32 },
  message: { ...fonts.body.m15, color: colors.gray.gray800 },
  line: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
  lineMessage: { ...fonts.body.l14, flex: 1, color: colors.gray.gray800 },
  choices: { flexDirection: "row", gap: 8 },
  choice: {
    height: 40,
    paddingHorizontal: 20,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.gray.gray400,
  },
  label: { ...fonts.body.m14, color: colors.gray.gray900 },
});
