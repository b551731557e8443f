import { type FieldPolicy, InMemoryCache } from "@apollo/client";

const replaced: FieldPolicy = { merge: false };
const accumulated: FieldPolicy = { merge: true };

export const cache = new InMemoryCache({
  typePolicies: {
    Query: {
      fields: {
        userGetItem: replaced,
        buyerListPurchases: replaced,
        sellerListSellingItems: replaced,
        userListShippingAddresses: replaced,
        userListSettlementMethods: replaced,
        userGetPayablePointAmount: accumulated,
        userListRecentlyViewedItems: {},
      },
    },
    CampaignEntity: { fields: { items: replaced } },
    ItemEntity: {
      fields: {
        thumbnailImage: accumulated,
        designers: { merge: (_stored, incoming) => incoming ?? [] },
        seller: accumulated,
      },
    },
    // Replaces these lists, because they can become shorter. Queries fetch different fields of the address.
    PurchaseEntity: {
      fields: {
        pendingPaymentTx: replaced,
        payments: replaced,
        priceDescriptionLines: replaced,
        priceDescriptionLinesV2: replaced,
        shippingAddress: replaced,
      },
    },
    ShippingAddressEntity: { fields: { address: accumulated } },
  },
});
