import { StyleSheet } from "react-native";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { CheckOptionBlack } from "@/assets/icons/checks";
import { Lines, PlainText, WarningText } from "@/features/checkout/blocks";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { won } from "@/ui/format/number";
import { PressArea } from "@/ui/press/PressArea";

const icons = {
  main: <BtnArrowDropdownDownBlack />,
  none: <BtnArrowDropdownDownBlack />,
  disabled: <BtnArrowDropdownDownGray />,
  selected: <CheckOptionBlack />,
  unselected: null,
};

interface CouponSelectCardProps {
  coupon: Pick<UserCouponDto, "name" | "discountMaxPriceAmount">;
  /** "selected" and "unselected" are for the rows of the sheet, the others for the card that opens it. */
  selectedStatus: keyof typeof icons;
  onPressCoupon?: () => void;
}

export function CouponSelectCard({ coupon, selectedStatus, onPressCoupon }: CouponSelectCardProps) {
  const isSelected = selectedStatus === "selected";
  const isRow = isSelected || selectedStatus === "unselected";
  const isDisabled = selectedStatus === "disabled";

  return (
    <PressArea
      {...(isRow && { role: "radio", "aria-checked": isSelected })}
      disabled={isDisabled}
      style={[styles.card, isSelected && styles.selected]}
      onPress={onPressCoupon}
    >
      <Lines>
        <PlainText numberOfLines={1} style={isDisabled && styles.disabled}>
          {coupon.name}
        </PlainText>
        {coupon.discountMaxPriceAmount && (
          <WarningText style={fonts.label.semiBold14}>-{won(coupon.discountMaxPriceAmount.amount)}</WarningText>
        )}
      </Lines>
      {icons[selectedStatus]}
    </PressArea>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: gray.gray400,
  },
  selected: { borderColor: gray.gray900 },
  disabled: { color: gray.gray500 },
});
