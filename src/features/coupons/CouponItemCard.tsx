import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import Svg, { Line } from "react-native-svg";
import { type UserCouponDto, UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { IconicArrowRight2_5 } from "@/assets/icons/arrows";
import { daysLeft, discountOf, isUsable, periodOf, stubTextOf } from "@/features/coupons/couponTexts";
import { IconCouponDownload } from "@/features/coupons/icons";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { PressArea } from "@/ui/press/PressArea";

interface CouponItemCardProps {
  coupon: UserCouponDto;
  isHideDeepLinkButton?: boolean;
  /** Runs when the user presses the download button. */
  onPressCoupon?: (coupon: UserCouponDto) => void;
  onPressDeeplink?: (coupon: UserCouponDto) => void;
}

/** A coupon in the shape of a ticket. The right part, the stub, shows the status or the download button. */
export const CouponItemCard = withErrorBoundary(function CouponItemCard(props: CouponItemCardProps) {
  const { coupon, isHideDeepLinkButton = false, onPressCoupon, onPressDeeplink } = props;
  const [height, setHeight] = useState(0);
  const isOffered = coupon.status === UserCouponDto_Status.PENDING;
  const borderColor = isOffered ? colors.gray.gray500 : colors.gray.gray400;
  const hasItems = coupon.status === UserCouponDto_Status.ACTIVE && coupon.deepLink !== "" && !isHideDeepLinkButton;

  return (
    <View style={!isUsable(coupon) && styles.faint}>
      <View
        style={[styles.ticket, { borderColor }]}
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
      >
        <CouponTexts coupon={coupon} />
        {height > 0 && <CutLine height={height - 32} />}
        <PressArea
          label={isOffered ? `${coupon.name} 받기` : undefined}
          role={isOffered ? "button" : "none"}
          disabled={!isOffered}
          style={styles.stub}
          onPress={() => onPressCoupon?.(coupon)}
        >
          {isOffered ? <IconCouponDownload width={24} /> : <Text style={styles.stubText}>{stubTextOf(coupon)}</Text>}
        </PressArea>
      </View>
      {height > 0 && (
        <>
          <Notch side="left" top={height / 2 - NOTCH / 2} borderColor={borderColor} />
          <Notch side="right" top={height / 2 - NOTCH / 2} borderColor={borderColor} />
        </>
      )}
      {hasItems && (
        <PressArea style={styles.items} onPress={() => onPressDeeplink?.(coupon)}>
          <Text style={styles.itemsText}>쿠폰 사용 가능 상품 보기</Text>
          <IconicArrowRight2_5 width={18} color={colors.gray.gray700} />
        </PressArea>
      )}
    </View>
  );
});

function CouponTexts({ coupon }: { coupon: UserCouponDto }) {
  const { sign, text } = discountOf(coupon);
  const days = daysLeft(coupon);
  return (
    <View style={styles.texts}>
      <Text style={styles.discount}>
        <Text style={styles.won}>{sign}</Text>
        {text}
      </Text>
      <Text style={styles.name}>{coupon.name}</Text>
      {coupon.description ? <Text style={styles.description}>{coupon.description}</Text> : null}
      <View style={styles.periodRow}>
        {days !== undefined && <Text style={styles.days}>{days}일 남음</Text>}
        <Text style={styles.period}>{periodOf(coupon)}</Text>
      </View>
    </View>
  );
}

/** A half circle that looks cut out of the edge. */
function Notch({ side, top, borderColor }: { side: "left" | "right"; top: number; borderColor: string }) {
  return (
    <View style={[styles.notch, { top, [side]: 0 }]}>
      <View style={[styles.disc, { [side]: -NOTCH / 2, borderColor }]} />
    </View>
  );
}

function CutLine({ height }: { height: number }) {
  return (
    <Svg width={2} height={height} aria-hidden>
      <Line x1={1} x2={1} y1={0} y2={height} stroke={colors.gray.gray400} strokeWidth={2} strokeDasharray="2 2" />
    </Svg>
  );
}

const STUB = 96;
const NOTCH = 10;

const styles = StyleSheet.create({
  faint: { opacity: 0.5 },
  ticket: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 16,
    paddingLeft: 20,
    borderWidth: 1,
    borderRadius: 2,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, paddingRight: 12 },
  discount: { ...fonts.label.bold20, color: colors.red.red800 },
  won: { fontFamily: "Pretendard-Regular" },
  name: { ...fonts.label.semiBold14, marginTop: 2, color: colors.gray.gray900 },
  description: { ...fonts.bodyText.regular13, marginTop: 2, color: colors.gray.gray700 },
  periodRow: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 8 },
  days: {
    ...fonts.label.semiBold11,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: "hidden",
    color: colors.red.red800,
    backgroundColor: colors.red.red100,
  },
  period: { ...fonts.bodyText.regular11, color: colors.gray.gray600 },
  stub: { width: STUB, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
  stubText: { ...fonts.label.semiBold14, textAlign: "center", color: colors.gray.gray900 },
  notch: { position: "absolute", width: NOTCH / 2, height: NOTCH, overflow: "hidden", backgroundColor: colors.white },
  disc: {
    position: "absolute",
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    borderWidth: 1,
    backgroundColor: colors.white,
  },
  items: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingVertical: 10,
    backgroundColor: colors.gray.gray200,
  },
  itemsText: { ...fonts.bodyText.medium13, color: colors.gray.gray700 },
});
