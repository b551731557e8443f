import { readdirSync, readFileSync } from "node:fs";
import { type DocumentNode, getOperationAST } from "graphql";
import { expect, test } from "vitest";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import type { LocalWorld } from "../localWorld";
import { openPurchase } from "../world/ordering";
import { writeComment, writePost } from "../world/posts";
import type { Purchase } from "../world/purchases";
import { storePicture } from "../world/uploads";
import type { User } from "../world/users";
import { openShop, people } from "./testShop";

interface Asking {
  world: LocalWorld;
  user: User;
  /** The first root field. */
  field: string;
}

const first = <T>([entry]: readonly T[]): T => {
  if (entry === undefined) throw new Error("The shop has none");
  return entry;
};

const onSale = ({ items }: LocalWorld) =>
  first(items.all.filter(({ status, external }) => status === "PUBLISHED" && !external));
const own = ({ world, user }: Asking) =>
  first(world.items.all.filter(({ status, sellerId }) => status === "PUBLISHED" && sellerId === user.id));

/** An order of theirs, on whichever side they stand. */
function order({ world, user }: Asking, status: Purchase["status"]): Purchase {
  return first(
    world.purchases.all.filter(
      (candidate) =>
        candidate.status === status &&
        candidate.transactionType === "DELIVERY" &&
        (candidate.buyerId === user.id || world.items.need(candidate.itemId).sellerId === user.id),
    ),
  );
}

const negotiated = ({ world, user }: Asking) => openPurchase(world, user, onSale(world).id);

function payAtAgency(asking: Asking) {
  const { id: paymentTxId, amount } = first(order(asking, "ACCEPTED").payments);
  const attempt = { id: "imp_1", merchantUid: paymentTxId, amount, isPaid: true };
  asking.world.outside.payments.set(attempt.id, attempt);
  return { impUid: attempt.id, paymentTxId, amount };
}

function certify({ world }: Asking) {
  const certification = { id: "imp_2", name: "홍길동", phoneNumber: "01012345678", birthDate: "1992-05-17" };
  world.outside.certifications.set(certification.id, certification);
  return { iamportCertificationToken: certification.id };
}

function upload({ world, user }: Asking) {
  const id = "IM0000000001";
  world.uploads.add({
    id,
    ownerId: user.id,
    imageType: "ITEM_EXTRA",
    targetType: "ITEM",
    targetId: own({ world, user, field: "" }).id,
  });
  storePicture(world, world.uploads.need(id), new Blob([], { type: "image/jpeg" }), new Uint8Array());
  return id;
}

const address = {
  name: "김서연",
  postalCode: "04778",
  phoneNumber: "010-1234-5678",
  jibunAddress: "서울 성동구 성수동1가 668-25",
  roadAddress: "서울 성동구 서울숲길 17",
  detail: "3층",
};
const bankAccount = { bankAccountType: "KOOKMIN", bankAccountHolder: "김서연", bankAccountNumber: "12345678901" };
const draft = { condition: "UNKNOWN", designerIds: [] };
const commission = { itemId: "", priceAmount: 1_000_000 };
const latest = { fromAt: GLOBAL_FROM_AT };
const search = { query: "샤넬" };
const parcel = { deliveryCompany: "CJGLS", invoiceNumber: "123456789012" };

const consigned = ({ consignments }: LocalWorld, wanted?: string) =>
  first(consignments.all.filter(({ status }) => status === wanted)).id;

const STATUS_BEFORE: Record<string, string> = {
  userAcceptFirstProposal: "PRE_CONFIRM",
  userRequestFirstSettlement: "CONFIRM",
  userExtendRequestedItem: "EXPIRED",
};

/** What each variable may hold. A name means the same in every document. */
const values: Record<string, (asking: Asking) => unknown> = {
  purchaseId: (asking) =>
    asking.field === "sellerRequestBuyerPurchaseConfirm"
      ? Object.assign(order(asking, "PAID"), { transactionType: "DIRECT" }).id
      : Object.assign(order(asking, "PAID"), { paidAt: Date.now() }).id,
  createPurchaseInput: ({ world }) => ({ itemId: onSale(world).id, needInspection: false }),
  cancelPurchaseSellerNegotiationAcceptance: (asking) => ({ purchaseId: order(asking, "ACCEPTED").id }),
  buyerUpdatePurchaseTransactionTypeInput: (asking) => ({
    purchaseId: negotiated(asking).id,
    transactionType: "INSPECTION",
  }),
  buyerUpdatePurchaseNeedInspectionInput: (asking) => ({
    purchaseId: negotiated(asking).id,
    needInspection: true,
  }),
  buyerUpsertPurchaseShippingAddressInput: (asking) => ({ ...address, purchaseId: negotiated(asking).id }),
  buyerUpsertPurchaseVeskPointInput: (asking) => ({ purchaseId: negotiated(asking).id, veskPointAmount: 1_000 }),
  buyerUpsertPurchaseUserCoupon: (asking) => ({ purchaseId: negotiated(asking).id }),
  acceptPurchaseNegotiation: (asking) => ({ purchaseId: negotiated(asking).id, pgType: "IMPORT_TOSS_PAYMENTS" }),
  paidPurchaseInput: payAtAgency,
  calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: () => ({ purchaseId: "" }),
  confirmPurchaseInput: (asking) => ({ purchaseId: order(asking, "ON_DELIVERY").id }),
  buyerGetAppReviewRequestInput: (asking) => ({ targetId: order(asking, "PAID").id }),
  updateAppReviewRequest: () => ({ appReviewRequestId: "AR1", clientOsType: "IOS_APPSTORE", responseType: "GOOD" }),
  userListPostArgs: ({ world, user, field }) =>
    field === "userListPosts"
      ? { userId: first(world.posts.all).authorId }
      : {
          itemId: first(
            world.posts.all.filter(({ type, authorId }) => type === "BUYER_ITEM_REVIEW" && authorId === user.id),
          ).itemId,
        },
  listBuyingPurchasesArgs: () => ({}),
  listSellingPurchasesArgs: () => ({}),
  isValidInvoiceNumberArgs: () => parcel,
  sellerInsertShippingDeliveryInvoiceNumberInput: (asking) => ({
    purchaseId: order(asking, "PAID").id,
    shippingDeliveryCompany: parcel.deliveryCompany,
    shippingDeliveryInvoiceNumber: parcel.invoiceNumber,
  }),
  sellerUpdateSettlementMethodIdInput: (asking) => ({
    purchaseId: order(asking, "PAID").id,
    SettlementMethodId: first(asking.world.accounts.need(asking.user.id).payouts).id,
  }),
  listBrandPayPaymentMethods: () => ({ payAmount: 50_000 }),
  agreeSellerCertificationAgreementsArgs: () => ({ agreementIds: ["AG0000000001"] }),

  shippingAddressId: ({ world, user }) => first(world.accounts.need(user.id).addresses).id,
  createShippingAddressInput: () => address,
  updateShippingAddressInput: ({ world, user }) => ({
    ...address,
    id: first(world.accounts.need(user.id).addresses).id,
  }),
  query: () => address.roadAddress,
  settlementMethodId: ({ world, user }) => first(world.accounts.need(user.id).payouts).id,
  createSettlementMethodInput: () => bankAccount,

  itemId: (asking) =>
    asking.field.endsWith("ActivePurchase")
      ? order(asking, "PAID").itemId
      : own({ ...asking, user: sellerOf(asking) }).id,
  viewItem: ({ world }) => ({ itemId: onSale(world).id }),
  userAddRecentlyViewedItemInput: ({ world }) => ({ itemId: onSale(world).id }),
  followItem: ({ world }) => ({ itemId: onSale(world).id }),
  unfollowItem: ({ world }) => ({ itemId: onSale(world).id }),
  listFollowItems: () => latest,
  listItemsAndCountInKeywordNotification: () => latest,
  searchItemsArgs: () => search,
  searchItems202303: () => search,
  listSellingItemsArgs: () => latest,
  createSellingItemArgs: () => draft,
  updateSellingItemArgs: () => draft,
  updateItemPriceInput: (asking) => ({ itemId: own(asking).id, priceAmount: 500_000 }),
  sellerWillBeItemCommissionInput: () => commission,
  selleUpsertItemCommissionInput: () => commission,
  itemCategoryInputHelpArgs: () => ({}),
  userListLineupsByDesignerAndCategoryInput: ({ world }) => {
    const { designerId, categoryIds } = first(world.lineups.all);
    return { designerId, categoryId: first(categoryIds) };
  },
  userListProductsByLineupArgs: ({ world }) => ({ lineupId: first(world.lineups.all).id }),
  hideImageInput: (asking) => ({ imageId: first(own(asking).extraImages).id }),
  createImageSignedUrlInput: ({ user }) => ({
    imageType: "USER_PROFILE",
    mediaTargetId: user.id,
    mediaTargetType: "USER",
  }),
  imageId: upload,
  reorderImages: (asking) => ({ targetType: "ITEM", targetId: own(asking).id, imageIds: [] }),

  userGetDesignerInput: () => ({ designerId: "DGCHANEL0001" }),
  followDesigner: () => ({ designerId: "DGCHANEL0001" }),
  unfollowDesigner: () => ({ designerId: "DGCHANEL0001" }),
  userListTop10ProductIntput: () => ({ designerId: "DGCHANEL0001" }),
  userListLineupsInput: () => ({ designerIds: ["DGCHANEL0001"], categoryIds: [] }),
  searchCategories: () => ({ query: "가방" }),
  searchProducts: () => ({ query: "플랩" }),
  listProductsArgs: () => ({}),

  getUserIdByUserId: () => ({ userId: people.newcomer }),
  followSeller: () => ({ sellerId: people.newcomer }),
  checkBannedUserInput: () => ({ userId: people.newcomer }),
  banUserInput: () => ({ userId: people.newcomer }),
  unbanUserInput: () => ({ userId: people.newcomer }),
  userBlameInput: ({ world, field }) => ({ targetId: field === "banItem" ? onSale(world).id : people.newcomer }),

  listItemsInCampaign: () => ({ campaignId: "CA1", ...latest }),
  listItemsInCampaignSection: () => ({
    campaignSectionId: "",
    designerIds: [],
    categoryIds: [],
    itemConditions: [],
    queries: [],
    orderType: "CREATED_AT",
    isDesc: true,
  }),
  getShockDropCampaign: () => ({}),
  listShortCutsArgs: () => ({}),
  listLuckyDrawCampaigns: () => latest,
  participateInvitationCampaign: () => ({ inviteCode: "WELCOME2024" }),
  getLuckyDrawCampaign: ({ world }) => ({ luckyDrawCampaignId: first(world.luckyDraws.all).id }),
  participateLuckyDrawCampaign: ({ world }) => ({ luckyDrawCampaignId: first(world.luckyDraws.all).id }),
  userParticipateBrandFollowCampaignInput: ({ world, user }) => {
    world.accounts.need(user.id).hasChosenBrands = false;
    return { designerIds: ["DGCHANEL0001"] };
  },
  listIapAutoRenewItems: () => ({}),

  readNotificationInput: ({ world }) => ({ notificationId: first(world.notices.all).id }),
  readAllNotificationsInput: () => ({}),
  upsertChattingNotificationEnabled: () => true,
  upsertPurchaseNotificationEnabled: () => true,
  upsertCommunityNotificationEnabled: () => true,
  isKeywordNotificationEnabled: () => false,
  upsertUserMarketingAcceptance: () => ({ isEmailEnabled: true }),
  upsertMarketingConsentInput: () => ({ isAgreement: true }),

  signInWithApple: ({ world }) => ({ idToken: world.outside.signIns.open("apple").token, osType: "IOS" }),
  signInWithNaver: ({ world }) => ({ naverAccessToken: world.outside.signIns.open("naver").token }),
  signInWithKakao: ({ world }) => ({ kakaoAccessToken: world.outside.signIns.open("kakao").token }),
  signUpInput: certify,
  setSellerCertificationAddressInput: () => ({
    postalCode: "06035",
    roadAddress: "서울 강남구 가로수길 43",
    jibunAddress: "",
    detail: "302호",
  }),
  upsertDeviceArgs: () => ({ deviceType: "IOS" }),
  registerFirebaseCloudMessaging: () => ({ firebaseCloudMessagingId: "token" }),
  token: () => "token",
  email: () => "me@example.com",
  password: () => "long enough",
  checkCheaterUrl: () => ({ url: "" }),
  userUpdateNicknameInput: () => ({ nickname: "새로운이름" }),
  oradelNaverCafeId: () => "cafe",

  searchPostsArgs: () => ({
    categoryIds: [],
    designerIds: [],
    lineupIds: [],
    itemIds: [],
    engineType: "IN_HOUSE",
    orderType: "ITEM_RELATED",
    isDesc: true,
    statusList: ["PUBLISHED"],
  }),
  designerPostGroupArgs: () => ({ tiers: ["TIER_ONE", "TIER_TWO"] }),
  getPostArgs: ({ world }) => ({ postId: first(world.posts.all).id }),
  listCommentsArgs: ({ world }) => ({ targetId: first(world.comments.all).postId }),
  reactionArgs: ({ world }) => ({ targetId: first(world.posts.all).id, targetType: "POST" }),
  upsertPostArgs: () => ({ content: "오늘의 가방", imageIds: [] }),
  deletePostArgs: ({ world, user }) => ({ postId: writePost(world, user, { content: "" }).id }),
  createPostCommentArgs: ({ world }) => ({ postId: first(world.posts.all).id, content: "예뻐요" }),
  createSubCommentArgs: (asking) => ({ commentId: comment(asking), content: "고마워요" }),
  updateCommentArgs: (asking) => ({ commentId: comment(asking), content: "정말 예뻐요" }),
  deleteCommentArgs: (asking) => ({ commentId: comment(asking) }),
  userBlameArgs: ({ world, field }) => {
    const other = { world, field, user: world.users.need(people.newcomer) };
    return { targetId: field.endsWith("Post") ? writePost(world, other.user, { content: "" }).id : comment(other) };
  },
  likeInput: ({ world }) => ({ postId: first(world.posts.all).id }),
  commentAddInput: ({ world }) => ({ postId: first(world.posts.all).id, content: "예뻐요" }),
  commentUpdateInput: (asking) => ({ id: comment(asking), content: "정말 예뻐요" }),
  input: (asking) => ({ id: comment(asking) }),
  postAddInput: () => ({ description: "오늘의 가방" }),
  postUpdateInput: ({ world, user }) => ({
    id: writePost(world, user, { content: "" }).id,
    description: "어제의 가방",
  }),
  userGetRequestedItemsInput230228: () => ({ lastAt: null }),
  requestedItemId: ({ world, field }) => consigned(world, STATUS_BEFORE[field]),
  userConfirmBuyoutInput: ({ world }) => ({ requestedItemId: consigned(world, "CONFIRM") }),
  userUpdateRequestedItemShippingInput: ({ world, user }) => ({
    ...parcel,
    requestedItemId: consigned(world, "PRE_CONFIRM"),
    returningAddressIdByPd: first(world.accounts.need(user.id).addresses).id,
    settlementMethodIdByPd: first(world.accounts.need(user.id).payouts).id,
  }),
  userCheckIsValidVeskMileInput: () => ({ postalCode: address.postalCode, warehouseId: "w2" }),
  userReturnedRequestedItemInput: ({ world }) => ({
    requestedItemId: consigned(world, "EXPIRED"),
    inspectionId: "IN0000000001",
    returningAddress: address,
  }),
  postDeleteInput: ({ world, user }) => ({ id: writePost(world, user, { content: "" }).id }),
};

const comment = ({ world, user }: Asking) => writeComment(world, user, first(world.posts.all).id, "예뻐요").id;
const sellerOf = ({ world }: Asking) => world.users.need(people.seller);

/** Null says that there is none at the moment. */
const MAY_BE_NULL = new Set(["userGetShockDropCampaign", "sellerGetDueInsertShippingInvoiceNumberAt"]);

const source = new URL("../../src/", import.meta.url).pathname;
const modules: Record<string, DocumentNode>[] = await Promise.all(
  readdirSync(source, { recursive: true, encoding: "utf8" })
    .filter((path) => path.endsWith(".ts") && /= graphql\(/.test(readFileSync(source + path, "utf8")))
    .map((path) => import(source + path)),
);
const documents = modules
  .flatMap((documentsOfModule) => Object.entries(documentsOfModule))
  .filter(([, document]) => getOperationAST(document));

function whoAsks(field: string): string {
  // Nobody leaves in the middle of a trade.
  if (field.startsWith("userDeleteUser")) return people.newcomer;
  return /^seller|image|Image|RequestedItem|First(Proposal|Settlement)|Buyout/.test(field)
    ? people.seller
    : people.buyer;
}

test.each(documents)("%s is answered", async (name, document) => {
  const operation = getOperationAST(document);
  const root = operation?.selectionSet.selections.find((selection) => selection.kind === "Field");
  if (!operation || !root) throw new Error(`${name} asks for nothing`);
  const shop = openShop();
  const user = shop.world.users.need(whoAsks(root.name.value));
  const asking = { world: shop.world, user, field: root.name.value };
  const variables = (operation.variableDefinitions ?? []).map(({ variable }) => {
    const value = values[variable.name.value];
    if (!value) throw new Error(`Nothing to fill ${variable.name.value} with`);
    return [variable.name.value, value(asking)];
  });

  const { data, errors } = await shop.send(document, Object.fromEntries(variables), user.id);

  expect(errors).toBeUndefined();
  const missing = Object.keys(data).filter((field) => data[field] === null && !MAY_BE_NULL.has(field));
  expect(missing).toEqual([]);
});
