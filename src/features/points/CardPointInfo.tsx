import type { ResultOf } from "gql.tada";
import { StyleSheet, Text, View } from "react-native";
import type { USER_LIST_VESKPOINT_TXS } from "@/api/graphql/documents/event";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { transCommaNumber } from "@/ui/format/number";
import {
  convertTimestampToTimelineFormatSplitDot,
  convertTimestampToTimelineWithTimeFormatNoSplitDot,
} from "@/ui/format/time";

type PointEntry = NonNullable<ResultOf<typeof USER_LIST_VESKPOINT_TXS>["userListVeskPointTxs"]>[number];

export const CardPointInfo = withErrorBoundary(function CardPointInfo({
  item: { title, body, amount, createdAt, expireAt },
}: {
  item: PointEntry;
}) {
  const isEarned = amount >= 0;
  const points = `${transCommaNumber(amount)}P`;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.amount, isEarned && styles.earned]}>{isEarned ? `+${points}` : points}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.left}>
          <Text numberOfLines={1} style={styles.body}>
            {body}
          </Text>
          <Text style={styles.small}>{convertTimestampToTimelineFormatSplitDot(createdAt)}</Text>
        </View>
        {isEarned && expireAt ? (
          <View style={styles.right}>
            <Text style={styles.small}>{convertTimestampToTimelineWithTimeFormatNoSplitDot(expireAt)}</Text>
            <Text style={styles.small}>{expireAt <= Date.now() ? `${points} 소멸` : "소멸예정"}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
});

const { gray, red, blue } = colors;

const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: 20, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: gray.gray200 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  title: { ...fonts.body.m15, maxWidth: 220, color: gray.gray900 },
  amount: { ...fonts.body.b15, color: red.red800 },
  earned: { color: blue.blue800 },
  left: { flex: 1, gap: 2 },
  right: { alignItems: "flex-end", gap: 2 },
  body: { ...fonts.body.l13, color: gray.gray700 },
  small: { ...fonts.body.l12, lineHeight: 18, color: gray.gray500 },
});
