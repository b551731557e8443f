import { memo, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { AlarmSettings } from "@/features/notifications/settings/alarmSettings";
import { type SwitchType, switches } from "@/features/notifications/settings/switches";
import { useNotificationSwitch } from "@/features/notifications/settings/useNotificationSwitch";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Switch } from "@/ui/choice/Switch";

interface CardMyNotiSettingProps {
  type: SwitchType;
  /** The initial settings. */
  settings: AlarmSettings;
  disabled: boolean;
  /** Shown after the title. */
  link?: ReactNode;
  onSaved?: () => unknown;
}

export const CardMyNotiSetting = memo(function CardMyNotiSetting(props: CardMyNotiSettingProps) {
  const { type, settings, disabled, link, onSaved } = props;
  const { title, note } = switches[type];
  const { isOn, line, toggle } = useNotificationSwitch(type, settings, onSaved);

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.title}>
          {title}
          {link && "  "}
          {link}
        </Text>
        {line ? <Text style={styles.line}>{line}</Text> : null}
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      <Switch label={title} isOn={isOn} disabled={disabled} onPress={toggle} />
    </View>
  );
});

const { gray } = colors;

const styles = StyleSheet.create({
  card: { minHeight: 70, flexDirection: "row", alignItems: "center", gap: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 3 },
  title: { ...fonts.body.m15, color: gray.gray900 },
  line: { ...fonts.body.l13, color: gray.gray600 },
  note: { ...fonts.bodyText.regular12, color: gray.gray500 },
});
