/*
 * Sends one request for each gateway operation to a single seeded gateway and compares the reply
 * with a partial answer. The ids that the requests need are looked up in the world first, then the
 * table of calls is built, and its rows run from top to bottom. All rows share one world, so a row
 * may rely on what an earlier one created or changed. A last test compares the table's keys with
 * the operations in the protocol.
 */
import { expect, test, vi } from "vitest";
import type { PartOf } from "@/api/gateway/codec";
import { GatewayBatchRequest_Request, type GatewayBatchResult_Result } from "@/api/protocol/gateway";
import { RecommendType } from "@/api/protocol/selling";
import { sourceIdOf } from "../world/chats";
import { BUYER_ID, SELLER_ID } from "../world/seed/people";
import { tradesOf } from "../world/trades";
import type { OperationName } from "./context";
import { openGateway } from "./testGateway";

/**
 * Opened once for the whole file: the lookups below and every row of the table use this world.
 */
const { call, world } = openGateway();

/**
 * The item must be both the seller's and published; the item detail, recommendation, coupon and
 * seller item rows all ask for it.
 */
const itemId = world.items.all.find(({ sellerId, status }) => sellerId === SELLER_ID && status === "PUBLISHED")?.id;
/**
 * Found by its external part, since the externalItemId rows need an item that has one.
 */
const externalItemId = world.items.all.find(({ external }) => external)?.id;
/**
 * The paid purchase ties several rows together: the buying rows ask for it, and the chat room is
 * found through it.
 */
const purchase = world.purchases.all.find(({ buyerId, status }) => buyerId === BUYER_ID && status === "PAID");
/**
 * chattingCreateChatRoom is expected to return this room's idx for the same purchase, so the room
 * must exist before the call.
 */
const room = world.chatRooms.all.find(({ purchaseId }) => purchaseId === purchase?.id);
const chatRoomIdx = room?.idx;
/**
 * chattingGetChatRoom must report this source id, and chattingGetChatRoomByResourceId must lead
 * from it back to the same room.
 */
const resourceId = room && sourceIdOf(room);

/**
 * An item that has really been sold gives the product and price rows known values: its product,
 * its designer and the price to find among the sales.
 */
const sold = tradesOf(world)[0]?.item;
/**
 * Chosen by inspection status alone. The report row sends its itemId and expects status 4 with a
 * second inspection labelled 정품.
 */
const inspected = world.purchases.all.find(({ inspection }) => inspection?.status === "COMPLETED");
/**
 * An absent buyer account throws here and stops the whole file before any row runs.
 */
const { addresses, payouts } = world.accounts.getOrThrow(BUYER_ID);
/**
 * The ids are taken before the calls because later rows delete both entries. The payout account
 * loses its default mark to a newly created one, gets it back, and is then deleted, which must
 * leave exactly one account, now the default. The address starts without the mark, receives it,
 * and must be gone after its deletion.
 */
const [home, payout] = [addresses[0]?.id, payouts[0]?.id];

/**
 * Needs at least one character, so an empty string fails.
 */
const anyText = expect.stringMatching(/./);
/**
 * Matches a positive whole number sent as text: "12" passes, while "0", "012" and the number 12
 * fail.
 */
const count = expect.stringMatching(/^[1-9]\d*$/);
/**
 * Passes when at least one element has the given properties, whatever its position or neighbours.
 * A nested plain object is compared as a whole, which is why the sold price lists its currency as
 * well as its amount, and why deeper partial matches need their own matcher.
 */
const among = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);

/**
 * The operation name ties the request and the answer to the protocol's types, so a misspelt field
 * fails type checking. Required removes the optional mark from the looked-up message. The third
 * element is the sender, left out where the buyer sends the call.
 */
type Call<Name extends OperationName> = [
  request: PartOf<Required<GatewayBatchRequest_Request>[Name]>,
  answer: PartOf<Required<GatewayBatchResult_Result>[Name]>,
  userId?: string,
];

// Stops the clock at the current moment. The gatewayGetInstanceTime row computes its expected time
// while the table is being built, and the reply computes it again later, so the two would differ
// by some milliseconds if time ran on. It must stay above the table.
vi.setSystemTime(Date.now());

/** The order matters, because some calls undo others. The buyer sends them unless another user is given. */
const calls: { [Name in OperationName]: Call<Name> } = {
  gatewayGetInstanceTime: [{}, { now: Date.now() }],

  discoverySearchItems: [
    { params: { designerIds: ["DGCHANEL0001"], limit: { value: 999 } } },
    { result: { params: { designerIds: ["DGCHANEL0001"], limit: { value: 999 } }, nextToken: undefined } },
  ],
  discoverySearchPrimaryItems: [
    { params: { sellerIds: [SELLER_ID], limit: { value: 1 } } },
    { result: { items: [{ sellerId: SELLER_ID }], nextToken: { value: anyText } } },
  ],
  discoveryListRecommendedItems: [
    { params: { limit: { value: 2 } } },
    { result: { items: [{ id: anyText }, { id: anyText }], nextToken: { value: anyText } } },
  ],
  discoveryListDecksForInit: [{}, { decks: among({ link: { deepLink: undefined, urlLink: { value: "MAIN" } } }) }],
  discoveryListDecks: [
    { type: 3 },
    { decks: among({ id: "DK0000000102", blocks: among({ deckId: "DK0000000102" }) }) },
  ],
  discoveryGetDeck: [
    { deckId: "DK0000000102" },
    { deck: { id: "DK0000000102", blocks: among({ deckId: "DK0000000102" }) } },
  ],
  discoveryListCampaignSections: [
    { type: 1 },
    { data: among({ id: "CS0000000002", title: expect.objectContaining({ fontType: 4 }) }) },
  ],
  discoveryGetCampaignSection: [
    { id: "CS0000000003" },
    { datum: { seller: { userId: SELLER_ID }, items: { firstItems: { items: among({ sellerId: SELLER_ID }) } } } },
  ],
  discoveryListCategories: [{}, { categories: among({ nameForKorean: "가방" }) }],
  discoveryListLineups: [
    { designerIds: ["DGCHANEL0001"] },
    { lineups: among({ designerId: { value: "DGCHANEL0001" } }) },
  ],
  discoveryListProducts: [{}, { products: among({ id: sold?.productId }) }],
  discoveryGetProduct: [
    { productId: sold?.productId },
    { product: { id: sold?.productId, representativeDesigner: { id: sold?.designerId } } },
  ],
  discoveryGetProductPrice: [
    { productId: sold?.productId },
    { designer: { id: sold?.designerId }, soldItemPrices: among({ price: { currency: 0, amount: sold?.price } }) },
  ],
  discoveryGetProductPriceWithoutStats: [
    { productId: sold?.productId },
    { item: among({ productId: sold?.productId, priceAmount: sold?.price }) },
  ],
  discoveryListDesignerPrices: [
    {},
    { designerPrices: among({ designerId: "DGCHANEL0001", lineupPrices: among({ minPrice: expect.anything() }) }) },
  ],
  discoveryListDesigners: [{ usageType: 1 }, { designers: among({ id: "DGCHANEL0001" }) }],
  discoveryListSortFilter: [{}, { result: among({ isDefault: true }) }],
  discoveryListPopularKeywordRank: [{}, { keywordRanks: among({ rank: 1 }), calculatedAt: expect.any(Number) }],
  discoveryListKeywordRecommendations: [{}, { keywordRecommendation: among({ keyword: anyText }) }],
  discoveryGetSeller: [{ limitSize: 1 }, { sellers: [{ seller: { id: anyText } }], nextToken: { value: anyText } }],

  sellingGetItemDetail: [{ itemId }, { item: { item: { id: itemId }, floatingButtonType: 6 } }],
  sellingListRecommendItems: [
    { itemId, type: RecommendType.SELLER_RECOMMEND },
    { recommendationList: [{ items: among({ sellerId: SELLER_ID }), recommendType: RecommendType.SELLER_RECOMMEND }] },
  ],
  sellingGetSeller: [{ sellerId: SELLER_ID }, { seller: { seller: { id: SELLER_ID } } }],
  sellingListAvailableCoupons: [{ itemId }, { userCoupons: among({ userCouponId: { value: anyText } }) }],
  sellingExternalItems: [{ externalItemId }, { externalItem: { id: externalItemId, firstPriceAmount: count } }],
  sellingViewCountExternalItems: [{ externalItemId }, { viewCount: expect.any(Number) }],
  sellingUpsertExternalItems: [{ externalItemId, crawledOriginContents: "{}" }, { success: true }],
  sellingSearchSellingItems: [
    { itemStatuses: [1], purchaseStatuses: [2] },
    { items: among({ purchaseId: { value: anyText } }), totalCount: count, params: { itemStatuses: [1] } },
    SELLER_ID,
  ],
  sellingGetItem: [{ itemId: { value: itemId } }, { item: { item: { id: itemId } } }, SELLER_ID],
  sellingCountSellingItems: [{ itemStatuses: [2] }, { totalCount: count }, SELLER_ID],

  buyingSearchBuyingItems: [
    { purchaseStatuses: [0] },
    { items: among({ purchaseId: purchase?.id }), totalCount: count, nextToken: undefined },
  ],
  buyingGetItem: [{ purchaseId: purchase?.id }, { item: { purchaseId: purchase?.id } }],
  buyingCountBuyingItems: [{ purchaseStatuses: [0] }, { totalCount: count }],
  buyingListAvailableCoupons: [{ purchaseId: purchase?.id }, { userCoupons: among({ status: 1 }) }],
  buyingOperationsInspectionReport: [
    { itemId: inspected?.itemId },
    { inspectionResult: { status: 4, inspections: [{}, { label: { value: "정품" } }] }, isBuyer: true },
  ],

  userGetUser: [{}, { user: { id: BUYER_ID } }],
  userGetUserCertificationType: [{}, { userCertificationType: 0 }],
  userUpdateNickname: [{ nickname: "저녁의수집가" }, { user: { id: BUYER_ID, nickname: "저녁의수집가" } }],
  userUpdateOradelNaverCafeId: [{ oradelNaverCafeId: "collector" }, { oradelNaverCafeId: "collector" }],
  userListBankAccountTypesForSettlement: [{}, { bankDtos: among({ type: 10, name: "신한은행" }) }],
  userCreateSettlementMethod: [
    { bankAccountType: 10, bankAccountHolder: "김서연", bankAccountNumber: "110-123-456789", isSetDefault: true },
    { settlementMethods: among({ bankAccountType: 10, bankAccountNumber: "110123456789", isDefault: true }) },
  ],
  userListSettlementMethods: [{}, { settlementMethods: among({ id: payout, isDefault: false, userId: BUYER_ID }) }],
  userSetDefaultSettlement: [
    { settlementMethodId: payout },
    { settlementMethods: among({ id: payout, isDefault: true }) },
  ],
  userDeleteSettlementMethod: [{ settlementMethodId: payout }, { settlementMethods: [{ isDefault: true }] }],
  userSearchAddress: [{ query: "압구정" }, { addressLocationInformation: among({ addressPostalCode: anyText }) }],
  userCreateShippingAddress: [
    { receiverName: "이지우", postalCode: "06018", roadAddress: "서울 강남구 압구정로 343", lat: 37.5, lng: 127 },
    { shippingAddressDtos: among({ receiverName: "이지우", isDefault: false }) },
  ],
  userListShippingAddress: [{}, { shippingAddressDtos: among({ id: home, isDefault: false, userId: BUYER_ID }) }],
  userSetDefaultShippingAddress: [
    { shippingAddressId: home },
    { shippingAddressDtos: among({ id: home, isDefault: true }) },
  ],
  userDeleteShippingAddress: [
    { shippingAddressId: home },
    { shippingAddressDtos: expect.not.arrayContaining([expect.objectContaining({ id: home })]) },
  ],

  userGetAttendanceCampaign: [
    { id: "AC0000000001" },
    { campaign: { isAlreadyParticipated: { value: false }, numberOfParticipation: { value: 2 } } },
  ],
  userParticipateAttendanceCampaign: [
    { id: "AC0000000001" },
    { campaign: { isAlreadyParticipated: { value: true }, numberOfParticipation: { value: 3 } } },
  ],
  userCouponIsNew: [{}, { isNew: true }],
  userReadUserCoupon: [{}, { isNew: false }],
  userListUserCoupons: [
    { statusIn: [0] },
    { userCoupon: [{ couponId: "CP0000000003" }], totalCount: 1, nextToken: undefined },
  ],
  userDownloadUserCoupons: [{ couponIds: ["CP0000000003"] }, { userCoupons: [{ status: 1 }] }],
  userDownloadUserCouponByCouponCode: [{ couponCode: "thankyou" }, { userCoupon: { status: 1 } }],
  userDownloadUserCouponsByPackageCode: [{ packageCode: "PACKWELCOME" }, { userCoupons: [{ status: 1 }] }],

  notificationIsNew: [{ viewType: 0 }, { isNew: true }],
  notificationUnreadCount: [{ userId: BUYER_ID, viewType: 1 }, { count: expect.any(Number) }],
  notificationListUnreadCounts: [
    { viewTypes: [1, 2] },
    { notificationUnreadCounts: [{ viewType: 1 }, { viewType: 2, count: 0 }] },
  ],
  notificationListNotifications: [{ viewType: 0 }, { notifications: among({ sentAt: { value: expect.any(Number) } }) }],
  notificationSetReadAllNotifications: [{ viewType: 1 }, {}],
  notificationItemListNotifications: [
    { viewType: 2, keywords: ["샤넬"], statuses: [2] },
    { items: among({ status: 2 }), totalCount: expect.any(Number) },
  ],
  notificationRegisterKeywordNotification: [{ keyword: "시계" }, { keyword: "시계", isAlertEnabled: true }],
  notificationListKeywordNotification: [{}, { keywordNotifications: among({ keyword: "시계", isActive: true }) }],
  notificationToggleKeywordNotificationAlertEnable: [
    { id: "KA0000000001" },
    { keywordNotification: { id: "KA0000000001", isAlertEnabled: false } },
  ],
  notificationUnregisterKeywordNotification: [{ id: "KA0000000001" }, { keywordNotification: { id: "KA0000000001" } }],
  notificationClearAllKeywordNotification: [{}, { keywordNotifications: among({ keyword: "시계" }) }],

  chattingCreateChatRoom: [{ purchaseId: purchase?.id }, { chatRoom: { idx: chatRoomIdx } }],
  chattingListChatRooms: [{}, { chatRooms: among({ idx: chatRoomIdx }) }],
  chattingGetChatRoom: [{ chatRoomIdx }, { chatRoom: { firebaseRealtimeSourceId: resourceId } }],
  chattingGetChatRoomByResourceId: [{ resourceId }, { chatRoom: { idx: chatRoomIdx } }],
  chattingSendChat: [{ chatRoomIdx, content: "네!" }, { success: true }],
  chattingListChats: [{ chatRoomIdx }, { chats: among({ content: "네!", senderId: BUYER_ID }), nextToken: undefined }],
  chattingGetChat: [{ chatIdx: room?.chats[0]?.idx }, { chat: { id: room?.chats[0]?.id } }],
  chattingGetTotalUnreadChatCount: [{}, { unreadCount: expect.any(Number) }],
  chattingLeftChatRoom: [{ chatRoomIdx }, { success: true }],
  chattingDeleteChatRoom: [{ chatRoomIdx }, { success: true }],
  uploaderCreatePreSignedUrl: [{}, { imageId: anyText, preSignedUrl: expect.stringMatching(/^http[^?]+$/) }],
};

// Object.entries keeps the order in which the rows are written, and the tests run in that order.
// For example, attendance goes from 2 to 3 participations, userReadUserCoupon turns isNew from
// true to false, and the keyword 시계 is registered before it is listed and finally cleared. A row
// run alone can therefore fail. The default applies to rows of two elements;
// sellingSearchSellingItems is one that names the seller instead.
test.each(Object.entries(calls))("answers %s", async (name, [request, answer, userId = BUYER_ID]) => {
  // Extra fields in the reply are ignored, but a plain array must match in length: with a limit of
  // 2, the recommended items must be exactly two. An expected undefined also counts, so a
  // nextToken fails the row that says there is no further page. The cast is needed because
  // Object.entries widens the keys to string.
  expect(await call(name as OperationName, request, userId)).toMatchObject(answer);
});

// The mapped type demands a row for each operation during type checking; this repeats the demand
// when the tests run, against the keys of an empty request message.
test("the table contains every operation", () => {
  // Both key lists are sorted because the table follows the order of the calls, not that of the
  // protocol. Object.keys returns new arrays, so the rows keep their order.
  expect(Object.keys(calls).sort()).toEqual(Object.keys(GatewayBatchRequest_Request.create()).sort());
});
