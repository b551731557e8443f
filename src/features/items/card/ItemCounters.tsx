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
  /** For cards three in a row. */
  isSmall?: boolean;
  write?: (count: number) => string;
  style?: StyleProp<ViewStyle>;
}

/** How much an item is talked about, liked and looked at. Nothing stands for none. */
export function ItemCounters({ chats, follows, views, isSmall = false, write, style }: ItemCountersProps) {
  const shared = { isSmall, write };
  return (
    <View style={[styles.row, style]}>
      <Counter label="채팅" Icon={ItemChat} count={chats} {...shared} />
      <Counter label="관심" Icon={ItemHeart} count={follows} {...shared} />
      <Counter label="조회" Icon={ItemView} count={views} {...shared} />
    </View>
  );
}

interface CounterProps {
  label: string;
  Icon: ComponentType<IconProps>;
  count?: number | null;
  isSmall: boolean;
  write?: (count: number) => string;
}

function Counter({ label, Icon, count, isSmall, write = transCommaNumber }: CounterProps) {
  if (!count || count < 0) return null;
  return (
    <View role="img" aria-label={`${label} ${write(count)}`} style={[styles.counter, isSmall && styles.smallCounter]}>
      <Icon width={isSmall ? 14 : 16} color={colors.gray.gray500} strokeWidth={-0.4} />
      <Text style={[styles.number, isSmall && styles.smallNumber]}>{write(count)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A count that finds no room goes to a second line.
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  counter: { flexDirection: "row", alignItems: "center", gap: 2 },
  number: { fontFamily: "Pretendard-Medium", fontSize: 11, lineHeight: 16, color: colors.gray.gray500 },
  smallCounter: { gap: 1 },
  smallNumber: { fontSize: 10 },
});
