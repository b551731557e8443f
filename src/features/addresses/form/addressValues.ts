import type { ShippingAddress } from "@/state/person/userRecord";

/** An address as a form holds it, and as the servers take it. */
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

/** Without a saved address, those of an empty form. */
export function valuesOf(saved?: ShippingAddress): AddressValues {
  const address = saved?.address;
  return {
    name: saved?.name ?? "",
    phoneNumber: address?.phoneNumber ?? "",
    postalCode: address?.postalCode ?? "",
    roadAddress: address?.roadAddress ?? "",
    jibunAddress: address?.jibunAddress ?? "",
    englishAddress: address?.englishAddress ?? "",
    detail: address?.detail ?? "",
    lat: address?.coordinates?.lat ?? 0,
    lng: address?.coordinates?.lng ?? 0,
  };
}

/** Whether a parcel could be sent there. */
export function isComplete({ name, phoneNumber, roadAddress }: AddressValues): boolean {
  return name !== "" && /\d/.test(phoneNumber) && roadAddress !== "";
}

/** The rest of an address changes only together with these. */
const COMPARED = ["name", "postalCode", "phoneNumber", "jibunAddress", "detail"] as const;

export function differsFrom(saved: ShippingAddress, values: AddressValues): boolean {
  const before = valuesOf(saved);
  return COMPARED.some((field) => values[field] !== before[field]);
}
