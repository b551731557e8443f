/*
 * Shows a saved address as a card, with the postal code and road address on one line and the
 * detail below. Presses pass the whole address to the caller.
 */
import { MyPrivacyCard } from "@/features/addresses/list/MyPrivacyCard";
import type { ShippingAddress } from "@/state/user/userRecord";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { formatStoredPhoneNumber } from "@/ui/format/text";

interface AddressCardProps {
  item: ShippingAddress;
  onPress: (item: ShippingAddress) => void;
  onPressOptions: (item: ShippingAddress) => void;
}

/**
 * Wrapped, so that an error while rendering one address is caught at its card.
 */
export const AddressCard = withErrorBoundary(function AddressCard({ item, onPress, onPressOptions }: AddressCardProps) {
  const { postalCode, roadAddress, detail, phoneNumber } = item.address;
  return (
    <MyPrivacyCard
      title={item.name}
      badge={item.isDefault ? "기본 주소" : undefined}
      lines={[`(${postalCode}) ${roadAddress}`, detail]}
      footnote={formatStoredPhoneNumber(phoneNumber)}
      onPress={() => onPress(item)}
      onPressOptions={() => onPressOptions(item)}
    />
  );
});
