/*
 * Defines a delivery address owned by a user, with its country, status and a nested location
 * record. The location holds the postal forms of the address and its coordinates, while the
 * receiver, phone number and detail line stay on the outer record.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, double, string, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const ShippingAddressDto_Status = enumeration({ ACTIVE: 0, INACTIVE: 1 });
export type ShippingAddressDto_Status = ValueOf<typeof ShippingAddressDto_Status>;
export const [shippingAddressDto_StatusFromJSON, shippingAddressDto_StatusToJSON] =
  converters(ShippingAddressDto_Status);

export const ShippingAddressDto_CountryType = enumeration({
  KOREA: 0,
  JAPAN: 1,
  CHINA: 2,
  VIETNAM: 3,
  THAILAND: 4,
  HONG_KONG: 5,
  SINGAPORE: 6,
  UNITED_KINGDOM: 7,
});
export type ShippingAddressDto_CountryType = ValueOf<typeof ShippingAddressDto_CountryType>;
export const [shippingAddressDto_CountryTypeFromJSON, shippingAddressDto_CountryTypeToJSON] =
  converters(ShippingAddressDto_CountryType);

/**
 * Number 3 has no field, so englishAddress keeps 4. Coordinates are bare doubles, which means a
 * missing pair reads as latitude 0 and longitude 0, itself a valid point.
 */
export const ShippingAddressDto_AddressLocationInformation = message("ShippingAddressDto_AddressLocationInformation", {
  roadAddress: [1, string],
  jibunAddress: [2, string],
  englishAddress: [4, string],
  addressPostalCode: [5, string],
  addressCoordinatesLat: [6, double],
  addressCoordinatesLng: [7, double],
});
export type ShippingAddressDto_AddressLocationInformation = RecordOf<
  typeof ShippingAddressDto_AddressLocationInformation
>;

/**
 * The country sits outside the location record, so both must be read to get a complete address.
 * KOREA is 0 and is therefore what an omitted country decodes to.
 */
export const ShippingAddressDto = message("ShippingAddressDto", {
  id: [1, string],
  userId: [2, string],
  status: [3, ShippingAddressDto_Status],
  receiverName: [4, string],
  addressCountryType: [5, ShippingAddressDto_CountryType],
  addressLocationInformation: [6, ShippingAddressDto_AddressLocationInformation],
  addressDetail: [7, string],
  addressPhoneNumber: [8, string],
  isDefault: [9, bool],
  updatedAt: [10, uint64],
  createdAt: [11, uint64],
});
export type ShippingAddressDto = RecordOf<typeof ShippingAddressDto>;
