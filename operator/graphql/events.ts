/*
 * Answers the operations for campaigns, banners, lucky draws and points. The queries build records
 * from the world's draws, items and banners, adding the visitor's own participation where there is
 * one. The participation mutations check first, then set a flag on the account or enter the draw;
 * the brand and invitation campaigns also put their points at the front of the account's list.
 * Those account flags are what keeps a reward from being earned twice, so they must be set
 * together with the points.
 */
import { follow } from "../world/follows";
import { newId } from "../world/ids";
import type { StoredImage } from "../world/images";
import { discountPercentage } from "../world/items";
import { enterDraw, isOpen, type LuckyDraw } from "../world/luckyDraws";
import { notify } from "../world/notifications";
import { earnedEntry, pointBalance } from "../world/points";
import { refusal, titledRefusal } from "../world/refusal";
import type { World } from "../world/world";
import type { GraphqlContext, Operations } from "./context";
import { createdUntil, itemRecords } from "./items";
import { imageRecord } from "./records/images";

const CAMPAIGN_PAGE_SIZE = 30;
/**
 * Both the amount shown beforehand and the points credited come from this constant, so they cannot
 * differ.
 */
const BRAND_FOLLOW_POINTS = 1_000;
/**
 * Credited on each side of an invitation: to the user who enters the code and to the friend it
 * belongs to.
 */
const INVITATION_POINTS = 5_000;
/** Points by promotion code. */
const PROMOTION_POINTS = new Map([["WELCOME2024", 30_000]]);

function luckyDrawRecord(draw: LuckyDraw, { world, visitor }: GraphqlContext) {
  // Stays undefined without a signed-in visitor, so an open draw then shows as participatable and
  // not yet joined.
  const participatedAt = visitor && world.accounts.getOrThrow(visitor.id).luckyDraws.get(draw.id);
  const address = (image?: StoredImage) => image && imageRecord(world, image).url;
  return {
    ...draw,
    type: draw.keywords.length > 0 ? ("KEYWORD_NOTIFICATION" as const) : ("SIGN_UP" as const),
    mainBannerImageUrl: address(draw.banner),
    calendarImageUrl: address(draw.tile),
    snsShareImageUrl: address(draw.tile),
    shareUrl: `${world.origin}/link?deepLink=lucky-draw-campaign/${draw.id}`,
    numberOfWinner: draw.numberOfWinners,
    isActive: isOpen(draw),
    isParticipatable: isOpen(draw) && !participatedAt,
    isParticipated: participatedAt !== undefined,
    participatedAt,
    createdAt: draw.startAt,
    updatedAt: draw.startAt,
    keywordNotificationKeywords: draw.keywords.map(({ keyword, image }) => ({
      keyword,
      imageUrl: address(image),
      productIds: [],
    })),
  };
}

/** The popup banner for the current lucky draw. */
function greetingBanner(world: World) {
  // If no draw is open, the banner falls back to one fixed draw, which must exist or getOrThrow
  // throws. A draw without a tile shows its banner image instead.
  const draw = world.luckyDraws.all.find((candidate) => isOpen(candidate));
  const { id, title, banner, tile = banner, startAt, endAt } = draw ?? world.luckyDraws.getOrThrow("LD0000000001");
  return {
    id: `PB${id}`,
    imageUrl: imageRecord(world, tile).url,
    deepLink: `vesk://lucky-draw-campaign/${id}`,
    nameTag: title,
    priority: 0,
    fromAt: startAt,
    toAt: endAt,
    createdAt: startAt,
    updatedAt: startAt,
  };
}

function rewardInviter(world: World, userId: string, body: string) {
  world.accounts.getOrThrow(userId).points.unshift(earnedEntry("친구 초대", body, INVITATION_POINTS));
  const action = "UserAcceptInvitationVeskPointCreated";
  notify(world, {
    userId,
    type: "ACTIVITY",
    action,
    title: "포인트가 적립되었어요",
    body,
    deepLink: "vesk://vesk-points",
  });
}

const popUpBanners = (world: World) => ({
  banners: world.isGreetingBannerOn ? [greetingBanner(world)] : [],
  closeBtn: "닫기",
  hideBtn: "오늘 그만 보기",
  hideDurationMinutes: 1440,
  isSmallBtn: false,
});

export const eventOperations = {
  /** The items of the pop-up store: all items on sale with a reduced price. */
  userListItemsInCampaign({ listItemsInCampaign }, context) {
    // The price reduction is worked out on each call, so an item joins or leaves the campaign as
    // soon as its price or status changes.
    const reduced = context.world.items.all.filter(
      (item) => item.status === "PUBLISHED" && discountPercentage(item) > 0,
    );
    return itemRecords(createdUntil(reduced, listItemsInCampaign.fromAt).slice(0, CAMPAIGN_PAGE_SIZE), context);
  },
  // Undefined reaches the client as null, which documents.test.ts lists as a valid answer for this
  // field.
  userGetShockDropCampaign: () => undefined,
  userListFrontPopUpBanners: (_args, { world }) => popUpBanners(world),
  userListBottomPopUpBanners: (_args, { world }) => popUpBanners(world),
  userListMyPageBanners202211: (_args, { world }) => ({
    banners: [{ ...world.myPageBanner, imageUrl: imageRecord(world, world.myPageBanner.image).url }],
  }),
  userListMainBanners: () => [],
  userListShortCuts: () => [],

  // Leaves out draws that start after fromAt, or after the present moment if none is given. The
  // draw that ends last comes first.
  userListLuckyDrawCampaigns: ({ listLuckyDrawCampaigns: { fromAt } }, context) =>
    context.world.luckyDraws.all
      .filter(({ startAt }) => startAt <= (fromAt ?? Date.now()))
      .sort((one, other) => other.endAt - one.endAt)
      .map((draw) => luckyDrawRecord(draw, context)),

  // An unknown id gives an empty answer here, while userParticipateLuckyDrawCampaign throws for
  // it.
  userGetLuckyDrawCampaign({ getLuckyDrawCampaign }, context) {
    const draw = context.world.luckyDraws.get(getLuckyDrawCampaign.luckyDrawCampaignId);
    return draw && luckyDrawRecord(draw, context);
  },

  userParticipateLuckyDrawCampaign({ participateLuckyDrawCampaign }, context) {
    const draw = context.world.luckyDraws.getOrThrow(participateLuckyDrawCampaign.luckyDrawCampaignId);
    const now = Date.now();
    // Runs before the record is built, so the record is read from the state after entering. The
    // same moment serves for the entry and for createdAt.
    enterDraw(context.world, context.user, draw, now);
    return { id: newId("LP"), luckyDrawCampaign: luckyDrawRecord(draw, context), createdAt: now, updatedAt: now };
  },

  // Concerns the invitation campaign, despite its general name: it tells whether the account has
  // used an invite code.
  isParticipated: (_args, { account }) => account.hasUsedInviteCode,
  userNeedToBrandFollowCampaign: (_args, { account }) => !account.hasChosenBrands,
  userGetBrandFollowCampaignVeskPointAmount: () => BRAND_FOLLOW_POINTS,

  userParticipateBrandFollowCampaign(
    { userParticipateBrandFollowCampaignInput: { designerIds } },
    { world, user, account },
  ) {
    // Both refusals come before the first change, so a refused request follows no designer and
    // credits nothing.
    if (account.hasChosenBrands) throw titledRefusal("참여할 수 없습니다.", "이미 참여한 이벤트입니다.");
    const designers = world.designers.getMany(designerIds);
    if (designers.length === 0) throw titledRefusal("참여할 수 없습니다.", "관심 브랜드를 골라 주세요.");
    for (const designer of designers) follow(user.followedDesignerIds, designer);
    account.hasChosenBrands = true;
    account.points.unshift(
      earnedEntry("관심 브랜드 등록", "관심 브랜드를 골라 주셔서 감사합니다", BRAND_FOLLOW_POINTS),
    );
    return { id: newId("BF"), createdAt: Date.now(), updatedAt: Date.now() };
  },

  userParticipateInvitationCampaign({ participateInvitationCampaign: { inviteCode } }, { world, user, account }) {
    // Codes are compared in upper case, so welcome2024 works too, and the stored codes must be in
    // upper case to match.
    const code = inviteCode.toUpperCase();
    // Users cannot invite themselves: their own code finds no friend here.
    const friend = world.users.all.find((candidate) => candidate.inviteCode === code && candidate !== user);
    // A friend's code takes precedence over a promotion code. WELCOME2024 gives 30,000 points if
    // it is no friend's code, a friend's code gives 5,000, and anything else leaves points
    // undefined and is refused.
    const points = friend ? INVITATION_POINTS : PROMOTION_POINTS.get(code);
    if (!points) throw refusal("유효하지 않은 초대코드입니다.");
    if (account.hasUsedInviteCode) throw refusal("이미 초대코드를 입력하셨습니다.");
    account.hasUsedInviteCode = true;
    account.points.unshift(
      earnedEntry("초대코드 입력", friend ? `${friend.nickname}님의 초대` : "제휴 프로모션", points),
    );
    // A promotion code has no inviter, so nobody else is rewarded or notified.
    if (friend) rewardInviter(world, friend.id, `${user.nickname}님이 가입했어요`);
    return { id: newId("IV"), type: "USER_INVITE", createdAt: Date.now(), updatedAt: Date.now() };
  },

  userGetPayablePointAmount(_args, { account }) {
    const { payable, expiringSoon } = pointBalance(account.points);
    return { payableAmount: payable, expectedExpirationAmountIn30Days: expiringSoon };
  },
  // An entry with an expiry date reports its full amount as expiring; one without leaves
  // expireAmount undefined.
  userListVeskPointTxs: (_args, { account }) =>
    account.points.map((entry) => ({ ...entry, expireAmount: entry.expireAt ? entry.amount : undefined })),
} satisfies Operations<"pd">;
