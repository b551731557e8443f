import { block } from "../world/blocks";
import { refusal } from "../world/refusal";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { banRecord, userRecord } from "./records/users";

type BlameArgs = { userBlameInput: Input<"UserBlameInput"> };

function blockTarget({ userBlameInput }: BlameArgs, { world, user }: GraphqlContext): boolean {
  block(world, user, userBlameInput.targetId);
  return true;
}

export const sellerOperations = {
  userGetUserByUserId({ getUserIdByUserId }, context) {
    const user = context.world.users.get(getUserIdByUserId.userId);
    return user && userRecord(user, context);
  },

  checkBannedUser({ checkBannedUserInput }, context) {
    const target = context.world.users.get(checkBannedUserInput.userId);
    return target && banRecord(target, context);
  },

  userFollowSeller({ followSeller }, context) {
    const seller = context.world.users.getOrThrow(followSeller.sellerId);
    const { user } = context;
    if (seller === user) throw refusal("본인은 팔로우할 수 없습니다.");
    if (user.bannedUserIds.has(seller.id) || seller.bannedUserIds.has(user.id)) {
      throw refusal("차단된 사용자입니다.");
    }
    user.followedSellerIds.add(seller.id);
    return userRecord(seller, context);
  },

  userUnfollowSeller({ followSeller }, context) {
    const seller = context.world.users.getOrThrow(followSeller.sellerId);
    context.user.followedSellerIds.delete(seller.id);
    return userRecord(seller, context);
  },

  userBanUser: ({ banUserInput }, context) =>
    userRecord(block(context.world, context.user, banUserInput.userId), context),
  banUser: blockTarget,
  banUserWithReport: blockTarget,
  unbanUserWithReport: ({ userBlameInput }: BlameArgs, { user }) => user.bannedUserIds.delete(userBlameInput.targetId),
  banItem({ userBlameInput }: BlameArgs, { world, account }) {
    account.blockedItemIds.add(world.items.getOrThrow(userBlameInput.targetId).id);
    return true;
  },

  userUnbanUser({ unbanUserInput }, context) {
    const target = context.world.users.getOrThrow(unbanUserInput.userId);
    context.user.bannedUserIds.delete(target.id);
    return userRecord(target, context);
  },
} satisfies Operations<"pd">;
