/*
 * Turns stored payout accounts and addresses into the gateway's records by renaming fields and
 * adding the owner's id, which the caller supplies.
 */
import type { PartOf } from "@/api/gateway/codec";
import { BankAccountType, type SettlementMethodDto } from "@/api/protocol/records/settlementMethod";
import type {
  ShippingAddressDto,
  ShippingAddressDto_AddressLocationInformation,
} from "@/api/protocol/records/shippingAddress";
import type { PayoutAccount } from "../../world/accounts";
import type { Address, SavedAddress } from "../../world/addresses";

export function payoutRecord(userId: string, payout: PayoutAccount): PartOf<SettlementMethodDto> {
  // The renamed fields are taken out first, so the rest carries over unchanged without their old
  // names.
  const { bank, holder, number, ...rest } = payout;
  return {
    ...rest,
    userId,
    bankAccountType: BankAccountType[bank],
    bankAccountHolder: holder,
    bankAccountNumber: number,
  };
}

/**
 * Needs no detail or phone number, so a place without them can be passed too. Absent coordinates
 * leave both numbers undefined.
 */
export function placeRecord({
  roadAddress,
  jibunAddress,
  englishAddress,
  postalCode,
  coordinates,
}: Omit<Address, "detail" | "phoneNumber">): PartOf<ShippingAddressDto_AddressLocationInformation> {
  return {
    roadAddress,
    jibunAddress,
    englishAddress,
    addressPostalCode: postalCode,
    addressCoordinatesLat: coordinates?.lat,
    addressCoordinatesLng: coordinates?.lng,
  };
}

export function addressRecord(userId: string, saved: SavedAddress): PartOf<ShippingAddressDto> {
  // The address is split: its place becomes a nested record, while detail and phone number move to
  // the top level.
  const { name, address, ...rest } = saved;
  return {
    ...rest,
    userId,
    receiverName: name,
    addressLocationInformation: placeRecord(address),
    addressDetail: address.detail,
    addressPhoneNumber: address.phoneNumber,
  };
}
