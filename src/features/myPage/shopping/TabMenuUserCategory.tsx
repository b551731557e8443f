import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconCoupon, IconPriceTag, IconShoppingBag, ItemHeart } from "@/assets/icons/things";
import { useCounters } from "@/features/myPage/shopping/useCounters";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const cells = [
  { count: "purchases", label: "구매", Icon: IconShoppingBag, event: EnumBrazeEventIds.TapMyBuy, route: "ScreenMyBuy" },
  { count: "sales", label: "판매", Icon: IconPriceTag, event: EnumBrazeEventIds.TapMySell, route: "ScreenMySell" },
  { count: "likes", label: "관심", Icon: ItemHeart, event: EnumBrazeEventIds.TapMyWish, route: "StackMyLike" },
  {
    count: "coupons",
    label: "쿠폰",
    Icon: IconCoupon,
    event: EnumBrazeEventIds.TabMyCoupon,
    route: "ScreenMyCouponList",
  },
] as const;

export function TabMenuUserCategory({ refreshing }: { refreshing: boolean }) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const counters = useCounters(refreshing);

  function open({ event, route }: (typeof cells)[number]) {
    logEvent({ event_id: event, screen: EnumAmplitudeReferral.MyMain });
    navigate(route);
  }

  return (
    <View style={styles.row}>
      {cells.map((cell) => (
        <PressArea key={cell.count} style={styles.cell} onPress={() => open(cell)}>
          <View>
            <cell.Icon width={26} color={colors.gray.gray900} />
            {cell.count === "coupons" && counters.hasNewCoupon && <View style={styles.dot} />}
          </View>
          <View style={styles.words}>
            <Text style={styles.label}>{cell.label}</Text>
            <Text style={styles.count}>{counters[cell.count]}</Text>
          </View>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 8 },
  cell: { flex: 1, alignItems: "center", gap: 8, paddingVertical: 16 },
  dot: {
    position: "absolute",
    top: 0,
    right: -6,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.red.red600,
  },
  words: { flexDirection: "row", gap: 4 },
  label: { ...fonts.body.l13, color: colors.gray.gray800 },
  count: { ...fonts.body.b13, color: colors.gray.gray900 },
});
