import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import type { IconProps } from "@/assets/icons/createIcon";
import { ItemChat, ItemHeart, ItemView } from "@/assets/icons/things";
import { colors } from "@/tokens/colors";
import { transCommaNumber } from "@/ui/format/number";

interface ItemCountersProps {
  chats?: number | null;
  follows?: number | null;
  views?: number | null;
  /** For three-column cards. */
  isSmall?: boolean;
  formatCount?: (count: number) => string;
  style?: StyleProp<ViewStyle>;
}

/** The numbers of chats, follows and views. A count of 0 is hidden. */
export function ItemCounters({ chats, follows, views, isSmall = false, formatCount, style }: ItemCountersProps) {
  const sharedProps = { isSmall, formatCount };
  return (
    <View style={[styles.row, style]}>
      <Counter label="채팅" Icon={ItemChat} count={chats} {...sharedProps} />
      <Counter label="관심" Icon={ItemHeart} count={follows} {...sharedProps} />
      <Counter label="조회" Icon={ItemView} count={views} {...sharedProps} />
    </View>
  );
}

interface CounterProps {
  label: string;
  Icon: ComponentType<IconProps>;
  count?: number | null;
  isSmall: boolean;
  formatCount?: (count: number) => string;
}

function Counter({ label, Icon, count, isSmall, formatCount = transCommaNumber }: CounterProps) {
  if (!count || count < 0) return null;
  return (
    <View
      role="img"
      aria-label={`${label} ${formatCount(count)}`}
      style={[styles.counter, isSmall && styles.smallCounter]}
    >
      <Icon width={isSmall ? 14 : 16} color={colors.gray.gray500} strokeWidth={-0.4} />
      <Text style={[styles.number, isSmall && styles.smallNumber]}>{formatCount(count)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  counter: { flexDirection: "row", alignItems: "center", gap: 2 },
  number: { fontFamily: "Pretendard-Medium", fontSize: 11, lineHeight: 16, color: colors.gray.gray500 },
  smallCounter: { gap: 1 },
  smallNumber: { fontSize: 10 },
});
