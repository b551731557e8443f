/*
 * Sends the GraphQL operations declared under src to a test shop and expects each to be answered
 * without errors or unexpected nulls. The documents are gathered by scanning and importing the
 * source modules while this module loads, since the test cases must exist before the tests run.
 * Each test opens a shop, picks a user by the first root field, and fills the variables by name
 * from a table of functions. Those functions may change the shop, for example by adding a payment
 * or a post, so they run before the document is sent.
 */
import { readdirSync, readFileSync } from "node:fs";
import { type DocumentNode, getOperationAST } from "graphql";
import { expect, test } from "vitest";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import type { LocalWorld } from "../localWorld";
import { isSentByShop } from "../world/items";
import { getOrCreatePurchase } from "../world/ordering";
import { writeComment, writePost } from "../world/posts";
import type { Purchase } from "../world/purchases";
import { storePicture } from "../world/uploads";
import type { User } from "../world/users";
import { openShop, people } from "./testShop";

/**
 * The functions that fill the variables of one document share a single call, so what one changes
 * in the world is visible to the next.
 */
interface Call {
  world: LocalWorld;
  user: User;
  /** The first root field of the document. */
  field: string;
}

/**
 * Stops the test with a clear message when the shop's data lacks what a value needs, instead of
 * failing later on an undefined id.
 */
const first = <T>([entry]: readonly T[]): T => {
  if (entry === undefined) throw new Error("The shop has none");
  return entry;
};

/**
 * Takes the first match, so several variables of one document refer to the same item as long as
 * its status does not change in between.
 */
const onSale = ({ items }: LocalWorld) =>
  first(items.all.filter(({ status, external }) => status === "PUBLISHED" && !external));
/**
 * Throws if the user has nothing on sale, so userFor must pick a user with a published item for
 * the fields that need one.
 */
const own = ({ world, user }: Call) =>
  first(world.items.all.filter(({ status, sellerId }) => status === "PUBLISHED" && sellerId === user.id));

/** Returns an order of which the user is the buyer or the seller, and which its seller sends. */
function order({ world, user }: Call, status: Purchase["status"]): Purchase {
  return first(
    world.purchases.all.filter((candidate) => {
      // The purchase names only its buyer. The seller has to be read from the item.
      const item = world.items.getOrThrow(candidate.itemId);
      const isOwn = candidate.buyerId === user.id || item.sellerId === user.id;
      return candidate.status === status && candidate.transactionType === "DELIVERY" && isOwn && !isSentByShop(item);
    }),
  );
}

/**
 * The operations on a purchase under negotiation need it to exist beforehand, so it is looked up
 * or created here for the user and the first item on sale.
 */
const negotiated = ({ world, user }: Call) => getOrCreatePurchase(world, user, onSale(world).id);

/**
 * Records a paid attempt with the outside payment agency before the app reports it. The
 * merchantUid and the amount are taken from the order's first payment, so the report, the agency's
 * entry and the purchase agree.
 */
function payAtAgency(call: Call) {
  const { id: paymentTxId, amount } = first(order(call, "ACCEPTED").payments);
  const attempt = { id: "imp_1", merchantUid: paymentTxId, amount, isPaid: true };
  call.world.outside.payments.set(attempt.id, attempt);
  return { impUid: attempt.id, paymentTxId, amount };
}

/**
 * The certification is stored under the same id that is returned as the token, so the operation
 * can look it up.
 */
function certify({ world }: Call) {
  const certification = { id: "imp_2", name: "홍길동", phoneNumber: "01012345678", birthDate: "1992-05-17" };
  world.outside.certifications.set(certification.id, certification);
  return { iamportCertificationToken: certification.id };
}

/**
 * Prepares an image that is already uploaded. The upload has to be registered first, because
 * storePicture receives the entry found under that id. The picture itself is empty.
 */
function upload({ world, user }: Call) {
  const id = "IM0000000001";
  // The target is one of the user's own items. The field is left blank because own does not read
  // it.
  world.uploads.add({
    id,
    ownerId: user.id,
    imageType: "ITEM_EXTRA",
    targetType: "ITEM",
    targetId: own({ world, user, field: "" }).id,
  });
  storePicture(world, world.uploads.getOrThrow(id), new Blob([], { type: "image/jpeg" }), new Uint8Array());
  return id;
}

/**
 * Serves for shipping, return and search values alike. Its postal code starts with 04, which lies
 * inside the pickup area.
 */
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
/**
 * The two values must fit together: userUpdateRequestedItemShipping refuses a number that
 * isInvoiceNumber rejects for the company.
 */
const parcel = { deliveryCompany: "CJGLS", invoiceNumber: "123456789012" };

/**
 * Does not look at the owner, only at the status. If wanted is undefined, as for a field that
 * STATUS_BEFORE lacks, no consignment matches and first throws.
 */
const consigned = ({ consignments }: LocalWorld, wanted?: string) =>
  first(consignments.all.filter(({ status }) => status === wanted)).id;

/**
 * These mutations share the variable requestedItemId but start from different statuses. Each entry
 * must be a status that the operation in consignment.ts accepts, so a new mutation with this
 * variable needs an entry here.
 */
const STATUS_BEFORE: Record<string, string> = {
  userAcceptFirstProposal: "PRE_CONFIRM",
  userRequestFirstSettlement: "CONFIRM",
  userExtendRequestedItem: "EXPIRED",
};

/** A value for each variable. Variables of the same name have the same type in all documents. */
const values: Record<string, (call: Call) => unknown> = {
  // Object.assign changes the order in the shop itself and returns it. The order is found as a
  // DELIVERY first and turned into a DIRECT trade afterwards; the other fields get a payment made
  // just now.
  purchaseId: (call) =>
    call.field === "sellerRequestBuyerPurchaseConfirm"
      ? Object.assign(order(call, "PAID"), { transactionType: "DIRECT" }).id
      : Object.assign(order(call, "PAID"), { paidAt: Date.now() }).id,
  createPurchaseInput: ({ world }) => ({ itemId: onSale(world).id, needInspection: false }),
  cancelPurchaseSellerNegotiationAcceptance: (call) => ({ purchaseId: order(call, "ACCEPTED").id }),
  buyerUpdatePurchaseTransactionTypeInput: (call) => ({
    purchaseId: negotiated(call).id,
    transactionType: "INSPECTION",
  }),
  buyerUpdatePurchaseNeedInspectionInput: (call) => ({
    purchaseId: negotiated(call).id,
    needInspection: true,
  }),
  buyerUpsertPurchaseShippingAddressInput: (call) => ({ ...address, purchaseId: negotiated(call).id }),
  buyerUpsertPurchaseVeskPointInput: (call) => ({ purchaseId: negotiated(call).id, veskPointAmount: 1_000 }),
  buyerUpsertPurchaseUserCoupon: (call) => ({ purchaseId: negotiated(call).id }),
  acceptPurchaseNegotiation: (call) => ({ purchaseId: negotiated(call).id, pgType: "IMPORT_TOSS_PAYMENTS" }),
  paidPurchaseInput: payAtAgency,
  calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: () => ({ purchaseId: "" }),
  confirmPurchaseInput: (call) => ({ purchaseId: order(call, "ON_DELIVERY").id }),
  buyerGetAppReviewRequestInput: (call) => ({ targetId: order(call, "PAID").id }),
  updateAppReviewRequest: () => ({ appReviewRequestId: "AR1", clientOsType: "IOS_APPSTORE", responseType: "GOOD" }),
  // The same variable serves two kinds of query. userListPosts asks for the posts of an author,
  // the others for an item that the signed-in user has reviewed as a buyer.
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
  sellerInsertShippingDeliveryInvoiceNumberInput: (call) => ({
    purchaseId: order(call, "PAID").id,
    shippingDeliveryCompany: parcel.deliveryCompany,
    shippingDeliveryInvoiceNumber: parcel.invoiceNumber,
  }),
  sellerUpdateSettlementMethodIdInput: (call) => ({
    purchaseId: order(call, "PAID").id,
    SettlementMethodId: first(call.world.accounts.getOrThrow(call.user.id).payouts).id,
  }),
  listBrandPayPaymentMethods: () => ({ payAmount: 50_000 }),
  agreeSellerCertificationAgreementsArgs: () => ({ agreementIds: ["AG0000000001"] }),

  shippingAddressId: ({ world, user }) => first(world.accounts.getOrThrow(user.id).addresses).id,
  createShippingAddressInput: () => address,
  updateShippingAddressInput: ({ world, user }) => ({
    ...address,
    id: first(world.accounts.getOrThrow(user.id).addresses).id,
  }),
  query: () => address.roadAddress,
  settlementMethodId: ({ world, user }) => first(world.accounts.getOrThrow(user.id).payouts).id,
  createSettlementMethodInput: () => bankAccount,

  // Fields that end in ActivePurchase need an item with a paid order. For the rest the item
  // belongs to the shop's seller, whoever is signed in, because the buyer need not have one on
  // sale.
  itemId: (call) =>
    call.field.endsWith("ActivePurchase") ? order(call, "PAID").itemId : own({ ...call, user: sellerOf(call) }).id,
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
  updateItemPriceInput: (call) => ({ itemId: own(call).id, priceAmount: 500_000 }),
  sellerWillBeItemCommissionInput: () => commission,
  selleUpsertItemCommissionInput: () => commission,
  itemCategoryInputHelpArgs: () => ({}),
  userListLineupsByDesignerAndCategoryInput: ({ world }) => {
    const { designerId, categoryIds } = first(world.lineups.all);
    return { designerId, categoryId: first(categoryIds) };
  },
  userListProductsByLineupArgs: ({ world }) => ({ lineupId: first(world.lineups.all).id }),
  // Needs the user's first published item to have at least one extra image.
  hideImageInput: (call) => ({ imageId: first(own(call).extraImages).id }),
  createImageSignedUrlInput: ({ user }) => ({
    imageType: "USER_PROFILE",
    mediaTargetId: user.id,
    mediaTargetType: "USER",
  }),
  imageId: upload,
  reorderImages: (call) => ({ targetType: "ITEM", targetId: own(call).id, imageIds: [] }),

  userGetDesignerInput: () => ({ designerId: "DGCHANEL0001" }),
  followDesigner: () => ({ designerId: "DGCHANEL0001" }),
  unfollowDesigner: () => ({ designerId: "DGCHANEL0001" }),
  userListTop10ProductIntput: () => ({ designerId: "DGCHANEL0001" }),
  userListLineupsInput: () => ({ designerIds: ["DGCHANEL0001"], categoryIds: [] }),
  searchCategories: () => ({ query: "가방" }),
  searchProducts: () => ({ query: "플랩" }),
  listProductsArgs: () => ({}),

  // The newcomer is the target here because userFor signs these fields in as the buyer or the
  // seller, so nobody follows or bans themselves.
  getUserIdByUserId: () => ({ userId: people.newcomer }),
  followSeller: () => ({ sellerId: people.newcomer }),
  checkBannedUserInput: () => ({ userId: people.newcomer }),
  banUserInput: () => ({ userId: people.newcomer }),
  unbanUserInput: () => ({ userId: people.newcomer }),
  // banItem takes the id of an item in targetId, while the other fields with this variable take
  // the id of a user.
  userBlameInput: ({ world, field }) => ({ targetId: field === "banItem" ? onSale(world).id : people.newcomer }),

  listItemsInCampaign: () => ({ campaignId: "CA1", ...latest }),
  listItemsInCampaignSection: () => ({
    campaignSectionId: "CS0000000001",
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
  // A key of PROMOTION_POINTS in events.ts. Unless another user has it as an invite code, it takes
  // the promotion branch, which rewards no inviter.
  participateInvitationCampaign: () => ({ inviteCode: "WELCOME2024" }),
  getLuckyDrawCampaign: ({ world }) => ({ luckyDrawCampaignId: first(world.luckyDraws.all).id }),
  participateLuckyDrawCampaign: ({ world }) => ({ luckyDrawCampaignId: first(world.luckyDraws.all).id }),
  userParticipateBrandFollowCampaignInput: ({ world, user }) => {
    // userParticipateBrandFollowCampaign refuses an account that has already chosen its brands, so
    // the flag is cleared first.
    world.accounts.getOrThrow(user.id).hasChosenBrands = false;
    return { designerIds: ["DGCHANEL0001"] };
  },
  listIapAutoRenewItems: () => ({}),

  readNotificationInput: ({ world }) => ({ notificationId: first(world.notifications.all).id }),
  readAllNotificationsInput: () => ({}),
  upsertChattingNotificationEnabled: () => true,
  upsertPurchaseNotificationEnabled: () => true,
  upsertCommunityNotificationEnabled: () => true,
  // A result of false is fine. The test only checks that a function exists for the variable, not
  // what it returns.
  isKeywordNotificationEnabled: () => false,
  upsertUserMarketingAcceptance: () => ({ isEmailEnabled: true }),
  upsertMarketingConsentInput: () => ({ isAgreement: true }),

  // The token comes from the outside sign-in service of this same world, so the operation can
  // recognise it. The entries for Naver and Kakao work alike.
  signInWithApple: ({ world }) => ({ idToken: world.outside.signIns.signIn("apple").token, osType: "IOS" }),
  signInWithNaver: ({ world }) => ({ naverAccessToken: world.outside.signIns.signIn("naver").token }),
  signInWithKakao: ({ world }) => ({ kakaoAccessToken: world.outside.signIns.signIn("kakao").token }),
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
  // Writes a post as the signed-in user just before it is deleted, so the test does not depend on
  // that user having one.
  deletePostArgs: ({ world, user }) => ({ postId: writePost(world, user, { content: "" }).id }),
  createPostCommentArgs: ({ world }) => ({ postId: first(world.posts.all).id, content: "예뻐요" }),
  createSubCommentArgs: (call) => ({ commentId: comment(call), content: "고마워요" }),
  updateCommentArgs: (call) => ({ commentId: comment(call), content: "정말 예뻐요" }),
  deleteCommentArgs: (call) => ({ commentId: comment(call) }),
  // The reported post or comment is written by the newcomer, so the user reports someone else's
  // content. The end of the field name decides which of the two is created.
  userBlameArgs: ({ world, field }) => {
    const other = { world, field, user: world.users.getOrThrow(people.newcomer) };
    return { targetId: field.endsWith("Post") ? writePost(world, other.user, { content: "" }).id : comment(other) };
  },
  likeInput: ({ world }) => ({ postId: first(world.posts.all).id }),
  commentAddInput: ({ world }) => ({ postId: first(world.posts.all).id, content: "예뻐요" }),
  commentUpdateInput: (call) => ({ id: comment(call), content: "정말 예뻐요" }),
  input: (call) => ({ id: comment(call) }),
  postAddInput: () => ({ description: "오늘의 가방" }),
  postUpdateInput: ({ world, user }) => ({
    id: writePost(world, user, { content: "" }).id,
    description: "어제의 가방",
  }),
  // Null stands for no limit here, so the query returns the first page.
  userGetRequestedItemsInput230228: () => ({ lastAt: null }),
  requestedItemId: ({ world, field }) => consigned(world, STATUS_BEFORE[field]),
  // The consignment found must also carry a BUYOUT offer and an unsold item, or requireOffer
  // refuses. userRequestFirstSettlement takes the same first CONFIRM entry and needs a CONSIGNMENT
  // offer on it.
  userConfirmBuyoutInput: ({ world }) => ({ requestedItemId: consigned(world, "CONFIRM") }),
  // No pickup address is given, since that is read only when the company is VESK. The consignment
  // must still be within its shipping period.
  userUpdateRequestedItemShippingInput: ({ world, user }) => ({
    ...parcel,
    requestedItemId: consigned(world, "PRE_CONFIRM"),
    returningAddressIdByPd: first(world.accounts.getOrThrow(user.id).addresses).id,
    settlementMethodIdByPd: first(world.accounts.getOrThrow(user.id).payouts).id,
  }),
  userCheckIsValidVeskMileInput: () => ({ postalCode: address.postalCode, warehouseId: "w2" }),
  userReturnedRequestedItemInput: ({ world }) => ({
    requestedItemId: consigned(world, "EXPIRED"),
    inspectionId: "IN0000000001",
    returningAddress: address,
  }),
  postDeleteInput: ({ world, user }) => ({ id: writePost(world, user, { content: "" }).id }),
};

/**
 * Declared after the table that uses it. This works because the functions in the table run only
 * inside the tests, when the whole module has been evaluated.
 */
const comment = ({ world, user }: Call) => writeComment(world, user, first(world.posts.all).id, "예뻐요").id;
const sellerOf = ({ world }: Call) => world.users.getOrThrow(people.seller);

/** Null is a valid answer of these fields. */
const MAY_BE_NULL = new Set(["userGetShockDropCampaign", "sellerGetDueInsertShippingInvoiceNumberAt"]);

/**
 * The trailing slash matters, because relative paths are appended to this string directly.
 */
const source = new URL("../../src/", import.meta.url).pathname;
/**
 * Finds .ts files that contain the text "= graphql(", so a document declared in another form or in
 * a .tsx file is not tested. Reading the text first avoids importing the rest of the app.
 */
const modules: Record<string, DocumentNode>[] = await Promise.all(
  readdirSync(source, { recursive: true, encoding: "utf8" })
    .filter((path) => path.endsWith(".ts") && /= graphql\(/.test(readFileSync(source + path, "utf8")))
    .map((path) => import(source + path)),
);
/**
 * Gives pairs of export name and document. getOperationAST returns null for a document without an
 * operation, such as a lone fragment, which drops it here.
 */
const documents = modules
  .flatMap((documentsOfModule) => Object.entries(documentsOfModule))
  .filter(([, document]) => getOperationAST(document));

function userFor(field: string): string {
  // Users with a trade in progress cannot delete their account.
  if (field.startsWith("userDeleteUser")) return people.newcomer;
  // The caret binds only to seller; the other alternatives match anywhere in the name. So
  // userConfirmBuyout and userRequestFirstSettlement run as the seller, and a field that matches
  // nothing runs as the buyer.
  return /^seller|image|Image|RequestedItem|First(Proposal|Settlement)|Buyout/.test(field)
    ? people.seller
    : people.buyer;
}

test.each(documents)("%s is answered", async (name, document) => {
  const operation = getOperationAST(document);
  // Skips fragment spreads at the root. The name used from here on is the field's own, not its
  // alias.
  const root = operation?.selectionSet.selections.find((selection) => selection.kind === "Field");
  if (!operation || !root) throw new Error(`${name} asks for nothing`);
  const shop = openShop();
  const user = shop.world.users.getOrThrow(userFor(root.name.value));
  const call = { world: shop.world, user, field: root.name.value };
  const variables = (operation.variableDefinitions ?? []).map(({ variable }) => {
    const value = values[variable.name.value];
    // A document with a new variable name fails until the table has an entry for it, even if the
    // variable is optional.
    if (!value) throw new Error(`Nothing to fill ${variable.name.value} with`);
    return [variable.name.value, value(call)];
  });

  const { data, errors } = await shop.send(document, Object.fromEntries(variables), user.id);

  // Checked before the data, so a failed operation shows its error rather than a list of null
  // fields.
  expect(errors).toBeUndefined();
  // Looks at the root fields only; a null deeper in the answer passes. Comparing the names with an
  // empty list makes a failure say which fields were null.
  const missing = Object.keys(data).filter((field) => data[field] === null && !MAY_BE_NULL.has(field));
  expect(missing).toEqual([]);
});
