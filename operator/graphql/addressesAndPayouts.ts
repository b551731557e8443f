/*
 * Manages a user's shipping addresses and the bank accounts that sales are paid into. Both are
 * lists of saved entries on the account and share the same helpers for adding, choosing a default
 * and removing. Each mutation changes the list and then returns all of it, freshly converted to
 * records. Input is checked or converted before it is saved, and a bank account that a running
 * sale depends on cannot be deleted.
 */
import { addSavedEntry, makeDefault, removeSavedEntry, requireSavedEntry, saveAddress } from "../world/accounts";
import { type Address, findAddresses } from "../world/addresses";
import { BANK_NAMES } from "../world/banks";
import { newId } from "../world/ids";
import { sellerIdOf } from "../world/purchases";
import { titledRefusal } from "../world/refusal";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { addressRecord, payoutRecord } from "./records/users";

/**
 * Leaves out the name because a saved entry keeps it beside the address, not inside it. Seller
 * certification uses this function too, with the user's own phone number.
 */
export function addressOf(input: Omit<Input<"CreateShippingAddressInput">, "name">): Address {
  const { postalCode, phoneNumber, jibunAddress, roadAddress, englishAddress, detail, lat, lng } = input;
  // Comparing with null keeps 0 as a valid coordinate. A half pair, such as a lat with no lng,
  // gives undefined.
  const coordinates = lat != null && lng != null ? { lat, lng } : undefined;
  return {
    postalCode,
    phoneNumber,
    jibunAddress,
    roadAddress,
    englishAddress: englishAddress ?? "",
    detail,
    coordinates,
  };
}

const banks = Object.entries(BANK_NAMES).map(([type, name]) => ({ type, name }));

const addresses = ({ account }: GraphqlContext) => account.addresses.map(addressRecord);
const payouts = ({ account }: GraphqlContext) => account.payouts.map(payoutRecord);

/** Whether a sale in progress will be paid into this account. */
function isPayoutInUse({ world, user }: GraphqlContext, payoutId: string): boolean {
  // Only PAID and ON_DELIVERY hold the account. A purchase in another status does not block
  // deletion, even if it names this payout id.
  return world.purchases.all.some(
    (purchase) =>
      purchase.payoutId === payoutId &&
      (purchase.status === "PAID" || purchase.status === "ON_DELIVERY") &&
      sellerIdOf(world, purchase) === user.id,
  );
}

export const addressAndPayoutOperations = {
  userListShippingAddresses: (_args, context) => addresses(context),
  // The reply calls the field coordinate, while the stored address calls it coordinates.
  userSearchAddress: ({ query }) =>
    findAddresses(query).map(({ coordinates, ...address }) => ({ ...address, coordinate: coordinates })),

  userCreateShippingAddress({ createShippingAddressInput: input }, context) {
    saveAddress(context.account, input.name, addressOf(input));
    return addresses(context);
  },

  userUpdateShippingAddress({ updateShippingAddressInput: input }, context) {
    const saved = requireSavedEntry(context.account.addresses, input.id);
    // Overwrites three fields of the saved entry in place, so the others, such as its id, stay as
    // they were.
    Object.assign(saved, { name: input.name, address: addressOf(input), updatedAt: Date.now() });
    return addresses(context);
  },

  userSetDefaultShippingAddress({ shippingAddressId }, context) {
    makeDefault(context.account.addresses, shippingAddressId);
    return addresses(context);
  },

  userDeleteShippingAddress({ shippingAddressId }, context) {
    removeSavedEntry(context.account.addresses, shippingAddressId);
    return addresses(context);
  },

  userListSettlementMethods: (_args, context) => payouts(context),
  userListBankAccountTypes: () => banks,
  userListBankAccountTypesForSettlement: () => banks,

  userCreateSettlementMethod({ createSettlementMethodInput: input }, context) {
    const { bankAccountHolder: holder, bankAccountNumber, bankAccountType: bank } = input;
    // Hyphens go before the check, so "110-123-456789" becomes the 12 digits "110123456789" and
    // passes. Spaces are not removed and lead to a refusal.
    const number = bankAccountNumber.replaceAll("-", "");
    if (!/^\d{8,16}$/.test(number)) throw titledRefusal("계좌를 확인해 주세요.", "계좌번호가 올바르지 않습니다.");
    // One clock reading serves both times, so a new entry has equal createdAt and updatedAt.
    const now = Date.now();
    const payout = { id: newId("SM"), bank, number, holder, isDefault: false, createdAt: now, updatedAt: now };
    addSavedEntry(context.account.payouts, payout);
    return payouts(context);
  },

  userSetDefaultSettlement({ settlementMethodId }, context) {
    makeDefault(context.account.payouts, settlementMethodId);
    return payouts(context);
  },

  userDeleteSettlementMethod({ settlementMethodId }, context) {
    // Has to run before the removal, because a purchase refers to its payout account only by id.
    if (isPayoutInUse(context, settlementMethodId)) {
      throw titledRefusal("계좌를 삭제할 수 없습니다.", "진행 중인 거래의 정산 계좌입니다.");
    }
    removeSavedEntry(context.account.payouts, settlementMethodId);
    return payouts(context);
  },
} satisfies Operations<"pd">;
