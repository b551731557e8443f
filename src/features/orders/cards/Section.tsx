import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface SectionProps {
  title?: string;
  /** A small button next to the title, where the floating FAQ button never covers it. */
  action?: { label: string; onPress: () => void };
  /** Shown below the title. */
  note?: string;
}

export function Section({ title, action, note, children }: PropsWithChildren<SectionProps>) {
  return (
    <View style={styles.section}>
      {title ? (
        <View style={styles.head}>
          <View style={styles.titleRow}>
            <Text role="heading" style={sectionStyles.title}>
              {title}
            </Text>
            {action && (
              <PressArea label={`${title} ${action.label}`} reach={10} style={styles.action} onPress={action.onPress}>
                <Text style={styles.actionText}>{action.label}</Text>
              </PressArea>
            )}
          </View>
          {note ? <Text style={sectionStyles.note}>{note}</Text> : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const { gray } = colors;

export const sectionStyles = StyleSheet.create({
  title: { ...fonts.label.bold16, color: gray.gray900 },
  note: { ...fonts.body.l13, color: gray.gray600 },
  name: { ...fonts.body.b15, color: gray.gray900 },
  line: { ...fonts.body.l15, color: gray.gray900 },
  phone: { ...fonts.body.l15, color: gray.gray600 },
  missing: { ...fonts.body.l15, color: colors.context.error },
});

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 24, borderTopWidth: 8, borderTopColor: gray.gray200 },
  head: { gap: 4, marginBottom: 14 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 12 },
  action: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 2, backgroundColor: colors.black },
  actionText: { ...fonts.bodyText.medium12, color: colors.white },
});
