import { nameIn, valueIn } from "@/api/gateway/enumeration";
import { BankAccountType } from "@/api/protocol/records/settlementMethod";
import { UserCertificationType } from "@/api/protocol/records/user";
import { accountOperations as accounts } from "../graphql/account";
import { choiceOperations as choices } from "../graphql/choices";
import { userRecord as accountRecord } from "../graphql/records/users";
import { makeDefault } from "../world/accounts";
import { findAddresses } from "../world/addresses";
import { refusal } from "../world/refusal";
import type { GatewayContext, Operations } from "./context";
import { addressRecord, payoutRecord, placeRecord } from "./records/accounts";
import { userRecord } from "./records/users";

const ownRecord = ({ world, user }: GatewayContext) => ({ user: userRecord(world, user) });

const payouts = ({ world, user }: GatewayContext) => ({
  settlementMethods: world.accounts.need(user.id).payouts.map((payout) => payoutRecord(user.id, payout)),
});

const addresses = ({ world, user }: GatewayContext) => ({
  shippingAddressDtos: world.accounts.need(user.id).addresses.map((address) => addressRecord(user.id, address)),
});

/** What was added last stands first. */
function preferNewest(choices: { id: string; isDefault: boolean }[]): void {
  const [newest] = choices;
  if (newest) makeDefault(choices, newest.id);
}

/** A person's own data. The gateway only passes changes on: the rules are those of the service that keeps accounts. */
export const accountOperations = {
  userGetUser: (_request, context) => ownRecord(context),

  userGetUserCertificationType(_request, { user, forwarded }) {
    const grade = accountRecord(user, forwarded).userCertificationType();
    return { userCertificationType: valueIn(UserCertificationType, grade) };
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
    bankDtos: choices
      .userListBankAccountTypesForSettlement()
      .map(({ type, name }) => ({ type: valueIn(BankAccountType, type), name })),
  }),

  userCreateSettlementMethod({ isSetDefault, ...input }, context) {
    const bankAccountType = nameIn(BankAccountType, input.bankAccountType);
    if (bankAccountType === "UNRECOGNIZED") throw refusal("은행을 선택해 주세요.");
    const createSettlementMethodInput = { ...input, bankAccountType };
    choices.userCreateSettlementMethod({ createSettlementMethodInput }, context.forwarded);
    if (isSetDefault) preferNewest(context.forwarded.account.payouts);
    return payouts(context);
  },

  userSetDefaultSettlement(request, context) {
    choices.userSetDefaultSettlement(request, context.forwarded);
    return payouts(context);
  },

  userDeleteSettlementMethod(request, context) {
    choices.userDeleteSettlementMethod(request, context.forwarded);
    return payouts(context);
  },

  userListShippingAddress: (_request, context) => addresses(context),

  userSearchAddress: ({ query }) => ({ addressLocationInformation: findAddresses(query).map(placeRecord) }),

  userCreateShippingAddress({ receiverName, isDefault, lat, lng, ...address }, context) {
    const coordinates = lat || lng ? { lat, lng } : {};
    const createShippingAddressInput = { ...address, ...coordinates, name: receiverName };
    choices.userCreateShippingAddress({ createShippingAddressInput }, context.forwarded);
    if (isDefault) preferNewest(context.forwarded.account.addresses);
    return addresses(context);
  },

  userSetDefaultShippingAddress(request, context) {
    choices.userSetDefaultShippingAddress(request, context.forwarded);
    return addresses(context);
  },

  userDeleteShippingAddress(request, context) {
    choices.userDeleteShippingAddress(request, context.forwarded);
    return addresses(context);
  },
} satisfies Operations;
