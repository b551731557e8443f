import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { logPurchase } from "@/platform/analytics";
import { logAttributionEvent } from "@/platform/attribution";
import { logMarketingPurchase } from "@/platform/marketing";
import { addCustomAction } from "@/platform/monitoring";
import { removePrivateData } from "@/platform/monitoring/removePrivateData";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import type { Purchase } from "@/state/buying/checkout";
import { userVar } from "@/state/user/session";
import { DAY } from "@/ui/timing/durations";

const purchaseTypes = { DIRECT: "직거래", INSPECTION: "정품 검수 거래", DELIVERY: "일반 거래" };

function commonProperties({ item, paidAt }: Purchase) {
  const { product, firstPublishedAt } = item;
  const days = paidAt && firstPublishedAt ? (paidAt - firstPublishedAt) / DAY : 0;
  return {
    designer: product?.designers?.[0]?.localizedName || item.designers?.[0]?.localizedName || "",
    designerId: product?.designers?.[0]?.id ?? item.designers?.[0]?.id,
    category: product?.categories?.[0]?.name ?? item.category?.name ?? "",
    categoryId: product?.categories?.[0]?.id ?? item.category?.id,
    durationBetweenPaidAtAndFirstPublishedAt: Math.round(days * 100) / 100,
  };
}

function eventsOf(purchase: Purchase): EventProperties[] {
  const { id, item, transactionType, userCouponId } = purchase;
  const { designer, category, durationBetweenPaidAtAndFirstPublishedAt } = commonProperties(purchase);
  const purchase_type = item.isConsignment ? "위탁 거래" : transactionType && purchaseTypes[transactionType];
  const viewed = {
    event_id: EnumBrazeEventIds.ViewPurchaseComplete,
    purchase_id: id,
    purchase_type,
    product_id: item.product?.id,
    product_name: item.product?.name,
    item_color: item.representativeColors?.map(({ nameForKorean }) => nameForKorean).join(","),
    product_group: item.lineup?.name,
    wish: item.isFollowed,
    item_id: item.id,
  };
  const completed = {
    event_id: EnumBrazeEventIds.PurchaseComplete,
    name: item.name ?? "",
    product_name: item.product?.name,
    designer,
    price: item.price,
    category,
    condition: item.condition,
    coupon_id: userCouponId,
    transactionType,
    item_id: item.id,
    durationBetweenPaidAtAndFirstPublishedAt,
  };
  return purchase_type ? [viewed, completed] : [completed];
}

async function logMarketingAndAnalytics(purchase: Purchase) {
  if (!userVar()?.id) return;
  const { id, item, transactionType } = purchase;
  const { designer, designerId = "", category, categoryId } = commonProperties(purchase);
  const couponId = purchase.userCouponId ?? undefined;
  const price = item.price ?? 0;

  logMarketingPurchase({
    productId: item.id,
    price: String(price),
    // The marketing service has always stored our purchases in this currency.
    currency: "USD",
    quantity: 1,
    properties: {
      item,
      designerId,
      designer,
      category,
      couponId,
      transactionType,
      product: [item.name ?? ""],
      productId: item.product?.id ?? "",
      itemId: item.id,
      categoryId: categoryId ?? "",
      condition: item.condition ?? "",
      itemPriceNumberValue: price,
      itemPrice: String(price),
      purchaseId: id,
    },
  });
  await logPurchase({
    ...(couponId && { coupon: couponId }),
    currency: "KRW",
    transaction_id: id,
    value: price,
    items: [
      {
        price,
        quantity: 1,
        item_name: item.name ?? "",
        item_id: item.id,
        item_brand: designer,
        item_category: category,
        ...(categoryId && { item_category2: categoryId }),
        ...(item.product?.name && { item_category3: item.product.name }),
        ...(item.condition && { item_variant: item.condition }),
      },
    ],
  });
}

const MAX_STORED_IDS = 20;

/** False if the purchase has been reported before, also before a restart of the app. */
function isFirstReport(purchaseId: string): boolean {
  const { ids = [] } = readStoredRecord<{ ids: string[] }>(VeskStorageIds.ReportedPurchases) ?? {};
  if (ids.includes(purchaseId)) return false;
  VeskStorage.set(
    VeskStorageIds.ReportedPurchases,
    JSON.stringify({ ids: [purchaseId, ...ids].slice(0, MAX_STORED_IDS) }),
  );
  return true;
}

/** Reports a paid purchase once to every analytics service. Ignores their errors. */
export function reportPurchase(purchase: Purchase, logEvent: (event: EventProperties) => void) {
  if (!isFirstReport(purchase.id)) return;
  for (const event of eventsOf(purchase)) logEvent(event);
  const { durationBetweenPaidAtAndFirstPublishedAt } = commonProperties(purchase);
  const reports = [
    logMarketingAndAnalytics(purchase),
    addCustomAction("purchaseComplete", {
      purchaseInfo: removePrivateData({ ...purchase, durationBetweenPaidAtAndFirstPublishedAt }),
    }),
    logAttributionEvent("af_purchase", {
      af_currency: "KRW",
      af_content_id: purchase.item.id,
      af_revenue: String(purchase.payAmount),
      af_order_id: purchase.id,
      af_quantity: "1",
    }),
  ];
  for (const report of reports) report.catch(() => undefined);
}
