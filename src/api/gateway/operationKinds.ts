import type { GatewayBatchRequest_Request, GatewayBatchResult_Result } from "@/api/protocol/gateway";

export type OperationKey = keyof GatewayBatchRequest_Request & keyof GatewayBatchResult_Result;

/**
 * - `read`: changes nothing that the user would notice.
 * - `repeatable`: changes something, but sending it twice has the same effect as sending it once.
 * - `single`: sending it twice has an effect twice, such as two identical chat messages.
 */
type OperationKind = "read" | "repeatable" | "single";

const operationKinds: Record<OperationKey, OperationKind> = {
  gatewayGetInstanceTime: "read",
  discoveryGetCampaignSection: "read",
  discoveryGetDeck: "read",
  discoveryGetProduct: "read",
  discoveryGetProductPrice: "read",
  discoveryGetProductPriceWithoutStats: "read",
  discoveryGetSeller: "read",
  discoveryListCampaignSections: "read",
  discoveryListCategories: "read",
  discoveryListDecks: "read",
  discoveryListDecksForInit: "read",
  discoveryListDesignerPrices: "read",
  discoveryListDesigners: "read",
  discoveryListKeywordRecommendations: "read",
  discoveryListLineups: "read",
  discoveryListPopularKeywordRank: "read",
  discoveryListProducts: "read",
  discoveryListRecommendedItems: "read",
  discoveryListSortFilter: "read",
  discoverySearchItems: "read",
  discoverySearchPrimaryItems: "read",
  buyingCountBuyingItems: "read",
  buyingGetItem: "read",
  buyingListAvailableCoupons: "read",
  buyingOperationsInspectionReport: "read",
  buyingSearchBuyingItems: "read",
  sellingCountSellingItems: "read",
  sellingExternalItems: "read",
  sellingGetItem: "read",
  sellingGetItemDetail: "read",
  sellingGetSeller: "read",
  sellingListAvailableCoupons: "read",
  sellingListRecommendItems: "read",
  sellingSearchSellingItems: "read",
  userCouponIsNew: "read",
  userGetAttendanceCampaign: "read",
  userGetUser: "read",
  userGetUserCertificationType: "read",
  userListBankAccountTypesForSettlement: "read",
  userListSettlementMethods: "read",
  userListShippingAddress: "read",
  userListUserCoupons: "read",
  userSearchAddress: "read",
  notificationIsNew: "read",
  notificationItemListNotifications: "read",
  notificationListKeywordNotification: "read",
  notificationListNotifications: "read",
  notificationListUnreadCounts: "read",
  notificationUnreadCount: "read",
  chattingGetChat: "read",
  chattingGetChatRoom: "read",
  chattingGetChatRoomByResourceId: "read",
  chattingGetTotalUnreadChatCount: "read",
  chattingListChatRooms: "read",
  chattingListChats: "read",

  sellingUpsertExternalItems: "repeatable",
  userDeleteSettlementMethod: "repeatable",
  userDeleteShippingAddress: "repeatable",
  userDownloadUserCouponByCouponCode: "repeatable",
  userDownloadUserCoupons: "repeatable",
  userDownloadUserCouponsByPackageCode: "repeatable",
  userParticipateAttendanceCampaign: "repeatable",
  userReadUserCoupon: "repeatable",
  userSetDefaultSettlement: "repeatable",
  userSetDefaultShippingAddress: "repeatable",
  userUpdateNickname: "repeatable",
  userUpdateOradelNaverCafeId: "repeatable",
  notificationClearAllKeywordNotification: "repeatable",
  notificationRegisterKeywordNotification: "repeatable",
  notificationSetReadAllNotifications: "repeatable",
  notificationUnregisterKeywordNotification: "repeatable",
  chattingCreateChatRoom: "repeatable",
  chattingDeleteChatRoom: "repeatable",
  chattingLeftChatRoom: "repeatable",
  uploaderCreatePreSignedUrl: "repeatable",

  chattingSendChat: "single",
  notificationToggleKeywordNotificationAlertEnable: "single",
  sellingViewCountExternalItems: "single",
  userCreateSettlementMethod: "single",
  userCreateShippingAddress: "single",
};

const kindOf: { [operation: string]: OperationKind } = operationKinds;

export function areAllOfKind(kinds: readonly OperationKind[], entries: readonly object[]) {
  return entries.flatMap(Object.keys).every((operation) => {
    const kind = kindOf[operation];
    return kind !== undefined && kinds.includes(kind);
  });
}
