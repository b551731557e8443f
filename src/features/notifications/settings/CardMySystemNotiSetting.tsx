import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Switch } from "@/ui/choice/Switch";
import { t } from "@/ui/strings/texts";

/** Shown above the switches while the phone blocks the app's notifications. */
export function CardMySystemNotiSetting({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.heading}>
        {t("informational_system_notification")}
      </Text>
      <View style={styles.row}>
        <Text style={styles.text}>VESK 주요 푸시 알림을 놓치지 않도록 시스템 설정에서 알림을 켜주세요.</Text>
        <Switch label="시스템 알림" isOn={false} offColor="#DDDDDD" onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 20, borderBottomWidth: 8, borderBottomColor: colors.gray.gray100 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  heading: { ...fonts.body.b16, color: colors.red.red800 },
  text: { ...fonts.body.l14, width: "80%", color: colors.gray.gray800 },
});
