import { memo, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ChatNoticeRecord } from "@/features/chat/chatNotice";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertTimestampToTimelineFormat } from "@/ui/format/time";

export const ChatTimeLine = memo(function ChatTimeLine({ time }: { time: number }) {
  return (
    <View style={styles.timeline}>
      <View style={styles.rule} />
      <Text style={styles.date}>{convertTimestampToTimelineFormat(time)}</Text>
      <View style={styles.rule} />
    </View>
  );
});

export function ChatNotice(notice: ChatNoticeRecord) {
  return (
    <View style={[styles.box, styles.grey]}>
      <NoticeText {...notice} />
    </View>
  );
}

export function ChatWarningBubble({ title }: ChatNoticeRecord) {
  return (
    <View style={[styles.box, styles.beige]}>
      <Text style={styles.warning}>
        <Text style={styles.title}>알림</Text> {title}
      </Text>
    </View>
  );
}

/** A title with a star above a list of lines. */
export function NoticeText({ title, description, beside }: ChatNoticeRecord & { beside?: ReactNode }) {
  return (
    <View style={styles.lines}>
      <View style={styles.head}>
        <Text style={styles.title}>
          {title}
          <Text style={styles.star}>*</Text>
        </Text>
        {beside}
      </View>
      {description.map((line) => (
        <View key={line} style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.lineText}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  timeline: { flexDirection: "row", alignItems: "center", gap: 10, paddingVertical: 14 },
  rule: { flex: 1, height: 1, backgroundColor: colors.gray.gray300 },
  date: { ...fonts.body.l12, color: colors.gray.gray600 },
  box: { marginVertical: 8, padding: 14, borderRadius: 6 },
  grey: { backgroundColor: colors.gray.gray100 },
  beige: { backgroundColor: colors.beige.beige100 },
  warning: { ...fonts.body.l13, color: colors.gray.gray800 },
  lines: { gap: 6 },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { ...fonts.body.b13, flexShrink: 1, color: colors.gray.gray900 },
  star: { color: colors.red.red600 },
  line: { flexDirection: "row", gap: 6 },
  dot: { width: 3, height: 3, marginTop: 7, borderRadius: 2, backgroundColor: colors.gray.gray500 },
  lineText: { ...fonts.body.l12, flex: 1, color: colors.gray.gray700 },
});
