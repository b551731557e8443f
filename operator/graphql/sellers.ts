import { isTrading } from "../world/purchases";
import { Refusal } from "../world/refusal";
import type { User } from "../world/users";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { banRecord, userRecord } from "./records/users";

function block(userId: string, context: GraphqlContext): User {
  const target = context.world.users.need(userId);
  if (isTrading(context.world, context.user.id, target.id)) {
    throw new Refusal("BAD_REQUEST", "거래중인 상품이 있습니다.");
  }
  context.user.bannedUserIds.add(target.id);
  context.user.followedSellerIds.delete(target.id);
  return target;
}

type BlameArgs = { userBlameInput: Input<"UserBlameInput"> };

function blockBlamed({ userBlameInput }: BlameArgs, context: GraphqlContext): boolean {
  block(userBlameInput.targetId, context);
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
    context.user.followedSellerIds.add(seller.id);
    return userRecord(seller, context);
  },

  userUnfollowSeller({ followSeller }, context) {
    const seller = context.world.users.need(followSeller.sellerId);
    context.user.followedSellerIds.delete(seller.id);
    return userRecord(seller, context);
  },

  userBanUser: ({ banUserInput }, context) => userRecord(block(banUserInput.userId, context), context),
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
