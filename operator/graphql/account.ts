/*
 * Resolves account requests: the user's own record, seller certification, nickname, device
 * registration and account deletion. The resolvers that change something write to the user or
 * account in place first and build their reply from the changed object afterwards, so the reply
 * shows the new state. The certification resolvers share one record builder, which combines the
 * user's stored flags with a lookup in the fraud records. Some other resolvers answer with fixed
 * values and touch no state.
 */
import type { LocalWorld } from "../localWorld";
import { saveAddress } from "../world/accounts";
import { MONTH } from "../world/durations";
import { newId } from "../world/ids";
import { isTrading } from "../world/purchases";
import { titledRefusal } from "../world/refusal";
import type { User } from "../world/users";
import { addressOf } from "./addressesAndPayouts";
import type { Operations } from "./context";
import type { Input } from "./input";
import { userRecord } from "./records/users";

/** Absent until the first check. A record that was deleted since does not count. */
function cheaterCheckOf({ fraudCheckedAt, phoneNumber, sellerCertification }: User, { outside }: LocalWorld) {
  // The stored flag wins over the lookup: once isCheaterChecked is true, isCheater is false
  // whatever the fraud records contain.
  const isCheater = !sellerCertification.isCheaterChecked && outside.fraudRecords.has(phoneNumber);
  return fraudCheckedAt && { isCheater, checkedBy: "THE_CHEAT_PHONE_NUMBER", lastCheckedAt: fraudCheckedAt };
}

function certificationRecord(user: User, world: LocalWorld) {
  const { id, createdAt, sellerCertification } = user;
  // CONFIRMED needs every value in sellerCertification to be truthy, so a new field that starts
  // out false puts users back to PENDING.
  const isConfirmed = Object.values(sellerCertification).every(Boolean);
  return {
    ...sellerCertification,
    id,
    status: isConfirmed ? "CONFIRMED" : "PENDING",
    cheaterCheck: cheaterCheckOf(user, world),
    createdAt,
    updatedAt: createdAt,
  };
}

/**
 * Stores nothing and only answers with an id. Because of ||, an empty device id is replaced by a
 * new one just like a missing one.
 */
const registerDevice = ({ upsertDeviceArgs }: { upsertDeviceArgs: Input<"UpsertDeviceArgs"> }) => ({
  id: upsertDeviceArgs.deviceUniqueId || newId("DV"),
  createdAt: Date.now(),
});

export const accountOperations = {
  userGetSupportMinVersion: () => "3.0.0",
  userIsCompanyMember: () => false,
  userAbTest: () => ({ isSixTab: true, isTargetUser: false }),
  getTestString: () => "ok",

  userGetUser(_args, context) {
    const { user, world } = context;
    // Fetching the user also creates a session token for that id and leaves it on the context.
    context.renewedToken = world.sessions.createToken(user.id);
    return userRecord(user, context);
  },

  // Without a signed-in visitor the result is undefined and not an error.
  userGetSellerCertification: (_args, { visitor, world }) => visitor && certificationRecord(visitor, world),

  userCheckCheater(_args, { user, world }) {
    user.fraudCheckedAt = Date.now();
    // Must be set before the record is built, which reads it. For a number in the fraud records
    // the flag becomes false, so the reply has isCheater true and status PENDING.
    user.sellerCertification.isCheaterChecked = !world.outside.fraudRecords.has(user.phoneNumber);
    return certificationRecord(user, world);
  },

  userCheckCheaterUrl: () => false,
  userCheckValidEmail: ({ email }) => /^\S+@\S+\.\S+$/.test(email),
  userCheckValidPassword: ({ password }) => password.length >= 8,

  userUpdateNickname({ UserUpdateNicknameInput: { nickname } }, context) {
    const { user, world, account } = context;
    const refuse = (reason: string) => titledRefusal("닉네임을 변경할 수 없습니다.", reason);
    // Allows 2 to 25 complete Hangul syllables, Latin letters or digits. Spaces and single Korean
    // letters such as ㅋ are refused.
    if (!/^[가-힣A-Za-z0-9]{2,25}$/.test(nickname)) throw refuse("사용하실 수 없는 닉네임입니다.");
    // The user's own entry is skipped, so keeping the present name is no clash. The comparison is
    // case-sensitive.
    if (world.users.all.some((other) => other !== user && other.nickname === nickname)) {
      throw refuse("이미 사용중인 닉네임입니다.");
    }
    // A nickname that was never changed counts as changed at time 0, so the first change passes.
    if ((account.nicknameChangedAt ?? 0) + MONTH > Date.now()) {
      throw refuse("닉네임 변경시 30일 동안 변경하실 수 없습니다.");
    }
    user.nickname = nickname;
    // Set only after all checks have passed, so a refused attempt does not start a new waiting
    // time.
    account.nicknameChangedAt = Date.now();
    return userRecord(user, context);
  },

  userInsertOradelNaverCafeId({ oradelNaverCafeId }, { account }) {
    // An empty id clears the stored one, while the reply returns the argument as it was sent.
    account.cafeId = oradelNaverCafeId || undefined;
    return oradelNaverCafeId;
  },

  userCheckAddressRegistration({ setSellerCertificationAddressInput: input }, { user, account, world }) {
    // The phone number comes from the user, and standing after the spread it would replace one in
    // the input.
    saveAddress(account, user.name, addressOf({ ...input, phoneNumber: user.phoneNumber }));
    user.sellerCertification.isAddressRegistered = true;
    return certificationRecord(user, world);
  },

  userCreateDeviceWithFirstConnect: registerDevice,
  userCreateDeviceWithSignUp: registerDevice,
  userUpdateDeviceWithSignIn: registerDevice,

  userDeleteUser2308(_args, context) {
    const { user, world } = context;
    if (isTrading(world, user.id)) {
      throw titledRefusal("진행중인 거래가 있습니다.", "거래가 끝난 뒤 다시 시도해 주세요.");
    }
    // The user is marked and not removed, so lookups by id, such as the one for a post's uploader,
    // still find an entry.
    user.status = "DELETED";
    context.endSession();
    return { id: user.id };
  },

  userListIapAutoRenewItems: () => [],
  userListIapAutoRenews: () => [],
} satisfies Operations<"pd">;
