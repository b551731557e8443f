import { places } from "./places";

export interface Address {
  postalCode: string;
  roadAddress: string;
  jibunAddress: string;
  englishAddress: string;
  /** Floor, door number and so on. */
  detail: string;
  phoneNumber: string;
  coordinates?: Coordinates;
}

export interface Coordinates {
  lat: number;
  lng: number;
}

/** A saved address, with the name of the recipient. */
export interface SavedAddress {
  id: string;
  name: string;
  address: Address;
  isDefault: boolean;
  createdAt: number;
  updatedAt: number;
}

/** Approximate coordinates of each province. */
const PROVINCES: Record<string, Coordinates> = {
  서울: { lat: 37.5519, lng: 126.9918 },
  경기: { lat: 37.4138, lng: 127.5183 },
  부산: { lat: 35.1796, lng: 129.0756 },
  광주: { lat: 35.1595, lng: 126.8526 },
  제주특별자치도: { lat: 33.4996, lng: 126.5312 },
};

/** Searches the known addresses for a text. */
export function findAddresses(text: string): Omit<Address, "detail" | "phoneNumber">[] {
  const wanted = text.trim();
  if (!wanted) return [];
  return places
    .filter(({ road, lot, english }) => [road, lot, english].some((address) => address.includes(wanted)))
    .map(({ zonecode, road, lot, english, sido }) => ({
      postalCode: zonecode,
      roadAddress: road,
      jibunAddress: lot,
      englishAddress: english,
      coordinates: PROVINCES[sido],
    }));
}
