import type { ShippingAddress } from "@/state/user/userRecord";
import { formatStoredPhoneNumber } from "@/ui/format/text";

/** The values of an address form, which are also the server's input. */
export interface AddressValues {
  name: string;
  phoneNumber: string;
  postalCode: string;
  roadAddress: string;
  jibunAddress: string;
  englishAddress: string;
  detail: string;
  lat?: number;
  lng?: number;
}

/** Returns the values of an empty form if there is no saved address. */
export function valuesOf(saved?: ShippingAddress): AddressValues {
  const address = saved?.address;
  return {
    name: saved?.name ?? "",
    phoneNumber: formatStoredPhoneNumber(address?.phoneNumber),
    postalCode: address?.postalCode ?? "",
    roadAddress: address?.roadAddress ?? "",
    jibunAddress: address?.jibunAddress ?? "",
    englishAddress: address?.englishAddress ?? "",
    detail: address?.detail ?? "",
    lat: address?.coordinates?.lat ?? 0,
    lng: address?.coordinates?.lng ?? 0,
  };
}

/** True if a parcel can be sent to the address. */
export function isComplete({ name, phoneNumber, roadAddress }: AddressValues): boolean {
  return name !== "" && /\d/.test(phoneNumber) && roadAddress !== "";
}

/** The other fields change only together with these. */
const COMPARED = ["name", "postalCode", "phoneNumber", "jibunAddress", "detail"] as const;

export function differsFrom(saved: ShippingAddress, values: AddressValues): boolean {
  const before = valuesOf(saved);
  return COMPARED.some((field) => values[field] !== before[field]);
}
