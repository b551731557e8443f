import { ActionBar } from "@/features/orders/cards/ActionBar";
import { BarButton } from "@/features/orders/seller/actions/BarButton";
import { colors } from "@/tokens/colors";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

interface FloatingButtonSellInfoProps {
  /** True if an account and a return address are chosen. */
  enabled: boolean;
  /** The buyer can cancel until this time, so the seller must not send the item before it. */
  cancelableUntil?: number;
}

const FAINT_GREEN = "rgba(46, 189, 112, 0.40)";

export function FloatingButtonSellInfo({ enabled, cancelableUntil }: FloatingButtonSellInfoProps) {
  const isReady = useCurrentLeftTime(cancelableUntil) === 0 && enabled;
  return (
    <ActionBar height={64}>
      <BarButton
        text="운송장 번호 등록"
        backgroundColor={isReady ? colors.green.green700 : FAINT_GREEN}
        disabled={!isReady}
        onPress={() => handleOpenBottomModal(EnumBottomModalCategory.DeliveryAdd)}
      />
    </ActionBar>
  );
}
