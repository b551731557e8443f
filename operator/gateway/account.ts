import { toEnumName, toEnumValue } from "@/api/gateway/enumeration";
import { BankAccountType } from "@/api/protocol/records/settlementMethod";
import { UserCertificationType } from "@/api/protocol/records/user";
import { accountOperations as accounts } from "../graphql/account";
import { addressAndPayoutOperations } from "../graphql/addressesAndPayouts";
import { userRecord as accountRecord } from "../graphql/records/users";
import { makeDefault } from "../world/accounts";
import { findAddresses } from "../world/addresses";
import { refusal } from "../world/refusal";
import type { GatewayContext, Operations } from "./context";
import { addressRecord, payoutRecord, placeRecord } from "./records/accounts";
import { userRecord } from "./records/users";

const ownRecord = ({ world, user }: GatewayContext) => ({ user: userRecord(world, user) });

const payouts = ({ world, user }: GatewayContext) => ({
  settlementMethods: world.accounts.getOrThrow(user.id).payouts.map((payout) => payoutRecord(user.id, payout)),
});

const addresses = ({ world, user }: GatewayContext) => ({
  shippingAddressDtos: world.accounts.getOrThrow(user.id).addresses.map((address) => addressRecord(user.id, address)),
});

/** Makes the newest entry the default. It is the first of the list. */
function makeNewestDefault(entries: { id: string; isDefault: boolean }[]): void {
  const [newest] = entries;
  if (newest) makeDefault(entries, newest.id);
}

/** The user's own data. Changes are forwarded to the GraphQL operations, which contain the rules. */
export const accountOperations = {
  userGetUser: (_request, context) => ownRecord(context),

  userGetUserCertificationType(_request, { user, forwarded }) {
    const grade = accountRecord(user, forwarded).userCertificationType();
    return { userCertificationType: toEnumValue(UserCertificationType, grade) };
  },

  userUpdateNickname({ nickname }, context) {
    accounts.userUpdateNickname({ UserUpdateNicknameInput: { nickname } }, context.forwarded);
    return ownRecord(context);
  },

  userUpdateOradelNaverCafeId: (request, { forwarded }) => ({
    oradelNaverCafeId: accounts.userInsertOradelNaverCafeId(request, forwarded),
  }),

  userListSettlementMethods: (_request, context) => payouts(context),

  userListBankAccountTypesForSettlement: () => ({
    bankDtos: addressAndPayoutOperations
      .userListBankAccountTypesForSettlement()
      .map(({ type, name }) => ({ type: toEnumValue(BankAccountType, type), name })),
  }),

  userCreateSettlementMethod({ isSetDefault, ...input }, context) {
    const bankAccountType = toEnumName(BankAccountType, input.bankAccountType);
    if (bankAccountType === "UNRECOGNIZED") throw refusal("은행을 선택해 주세요.");
    const createSettlementMethodInput = { ...input, bankAccountType };
    addressAndPayoutOperations.userCreateSettlementMethod({ createSettlementMethodInput }, context.forwarded);
    if (isSetDefault) makeNewestDefault(context.forwarded.account.payouts);
    return payouts(context);
  },

  userSetDefaultSettlement(request, context) {
    addressAndPayoutOperations.userSetDefaultSettlement(request, context.forwarded);
    return payouts(context);
  },

  userDeleteSettlementMethod(request, context) {
    addressAndPayoutOperations.userDeleteSettlementMethod(request, context.forwarded);
    return payouts(context);
  },

  userListShippingAddress: (_request, context) => addresses(context),

  userSearchAddress: ({ query }) => ({ addressLocationInformation: findAddresses(query).map(placeRecord) }),

  userCreateShippingAddress({ receiverName, isDefault, lat, lng, ...address }, context) {
    const coordinates = lat || lng ? { lat, lng } : {};
    const createShippingAddressInput = { ...address, ...coordinates, name: receiverName };
    addressAndPayoutOperations.userCreateShippingAddress({ createShippingAddressInput }, context.forwarded);
    if (isDefault) makeNewestDefault(context.forwarded.account.addresses);
    return addresses(context);
  },

  userSetDefaultShippingAddress(request, context) {
    addressAndPayoutOperations.userSetDefaultShippingAddress(request, context.forwarded);
    return addresses(context);
  },

  userDeleteShippingAddress(request, context) {
    addressAndPayoutOperations.userDeleteShippingAddress(request, context.forwarded);
    return addresses(context);
  },
} satisfies Operations;
