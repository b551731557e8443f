import { StyleSheet, Text, View } from "react-native";
import type { KeywordNotificationDto } from "@/api/protocol/records/notification";
import { IconFilledBell, IconSilentBell } from "@/assets/icons/notices";
import { IconTrash } from "@/assets/icons/things";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface KeywordRowProps {
  entry: KeywordNotificationDto;
  onSwitchAlert: (entry: KeywordNotificationDto) => void;
  onRemove: (entry: KeywordNotificationDto) => void;
}

export function KeywordRow({ entry, onSwitchAlert, onRemove }: KeywordRowProps) {
  const { keyword, isAlertEnabled } = entry;

  return (
    <View style={styles.row}>
      <Text style={styles.keyword}>{keyword}</Text>
      <PressArea
        role="switch"
        aria-checked={isAlertEnabled}
        label={`${keyword} 알림`}
        reach={4}
        style={[styles.button, isAlertEnabled && styles.alerting]}
        onPress={() => onSwitchAlert(entry)}
      >
        {isAlertEnabled ? <IconFilledBell color={red.red800} /> : <IconSilentBell color={gray.gray600} />}
      </PressArea>
      <PressArea label={`${keyword} 삭제`} reach={4} style={styles.button} onPress={() => onRemove(entry)}>
        <IconTrash width={20} color={gray.gray600} />
      </PressArea>
    </View>
  );
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: gray.gray200,
  },
  keyword: { ...fonts.body.l15, flex: 1, marginRight: 16, color: gray.gray900 },
  button: {
    width: 48,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: gray.gray100,
  },
  alerting: { backgroundColor: "rgba(244, 99, 58, 0.06)" },
});
