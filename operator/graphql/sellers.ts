import { block } from "../world/blocks";
import { refusal } from "../world/refusal";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { banRecord, userRecord } from "./records/users";

type BlameArgs = { userBlameInput: Input<"UserBlameInput"> };

function blockBlamed({ userBlameInput }: BlameArgs, { world, user }: GraphqlContext): boolean {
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
    const seller = context.world.users.need(followSeller.sellerId);
    const { user } = context;
    if (seller === user) throw refusal("본인은 팔로우할 수 없습니다.");
    if (user.bannedUserIds.has(seller.id) || seller.bannedUserIds.has(user.id)) {
      throw refusal("차단된 사용자입니다.");
    }
    user.followedSellerIds.add(seller.id);
    return userRecord(seller, context);
  },

  userUnfollowSeller({ followSeller }, context) {
    const seller = context.world.users.need(followSeller.sellerId);
    context.user.followedSellerIds.delete(seller.id);
    return userRecord(seller, context);
  },

  userBanUser: ({ banUserInput }, context) =>
    userRecord(block(context.world, context.user, banUserInput.userId), context),
  banUser: blockBlamed,
  banUserWithReport: blockBlamed,
  unbanUserWithReport: ({ userBlameInput }: BlameArgs, { user }) => user.bannedUserIds.delete(userBlameInput.targetId),
  banItem({ userBlameInput }: BlameArgs, { world, account }) {
    account.blockedItemIds.add(world.items.need(userBlameInput.targetId).id);
    return true;
  },

  userUnbanUser({ unbanUserInput }, context) {
    const target = context.world.users.need(unbanUserInput.userId);
    context.user.bannedUserIds.delete(target.id);
    return userRecord(target, context);
  },
} satisfies Operations<"pd">;
