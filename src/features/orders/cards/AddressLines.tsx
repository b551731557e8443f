import { Text } from "react-native";
import { sectionStyles } from "@/features/orders/cards/Section";
import { formatStoredPhoneNumber } from "@/ui/format/text";

export interface Address {
  postalCode?: string | null;
  roadAddress?: string | null;
  detail?: string | null;
  phoneNumber?: string | null;
}

/** The server stores this text for an address without a detail. */
const NO_DETAIL = "상세주소없음";

export function withoutEmptyDetail(address?: Address | null): Address {
  return { ...address, detail: address?.detail === NO_DETAIL ? "" : address?.detail };
}

export function streetOf({ postalCode, roadAddress }: Address) {
  return [postalCode && `(${postalCode})`, roadAddress].filter(Boolean).join(" ");
}

export function AddressLines({ name, address }: { name: string; address: Address }) {
  return (
    <>
      <Text style={sectionStyles.name}>{name}</Text>
      <Text style={sectionStyles.line}>{streetOf(address)}</Text>
      <Text style={sectionStyles.line}>{address.detail || " "}</Text>
      <Text style={sectionStyles.phone}>{formatStoredPhoneNumber(address.phoneNumber)}</Text>
    </>
  );
}
