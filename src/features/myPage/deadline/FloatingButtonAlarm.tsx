import { IconClock, IconTruck } from "@/assets/icons/things";
import { FloatingButtonDirectAlarm } from "@/features/directTrade/FloatingButtonDirectAlarm";
import { countdownText, type EnumFloatinButtonAlarm } from "@/features/myPage/deadline/deadlines";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

const kinds = {
  SELLER_DUE_INSERT_SHIPPING_INVOICE: {
    icon: IconTruck,
    title: "판매된 상품의 운송장 번호를 등록해 주세요.",
    tail: " 남음",
  },
  BUYER_DUE_PURCHASE_CONFIRM: {
    icon: IconClock,
    title: "판매자 정산을 위해 구매확정을 해주세요.",
    tail: " 후 자동 구매확정",
  },
} satisfies Record<EnumFloatinButtonAlarm, object>;

interface FloatingButtonAlarmProps {
  countEndAt: number;
  buttonType: EnumFloatinButtonAlarm;
  onClick: () => void;
  /** Called once when the time is over. */
  endFn: () => void;
}

/** Counts down to a deadline. A separate component, so that only this part renders every second. */
export function FloatingButtonAlarm({ countEndAt, buttonType, onClick, endFn }: FloatingButtonAlarmProps) {
  const { icon, title, tail } = kinds[buttonType];
  const timeLeft = useCurrentLeftTime(countEndAt, endFn);

  return (
    <FloatingButtonDirectAlarm
      screenMy
      icon={icon}
      title={title}
      description={countdownText(timeLeft) + tail}
      onClick={onClick}
    />
  );
}
