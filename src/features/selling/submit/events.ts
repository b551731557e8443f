import { EnumBrazeEventIds } from "@/analytics/events";
import { convertDateToYearMonthString } from "@/features/selling/fields/purchaseMonth";
import type { Draft } from "@/state/selling/draft";

const EnumAmplitudePurchaseType = { New: "new", Old: "old", Resubmission: "resubmission" } as const;

export function uploadTypeOf({ status, rejectReason }: Draft) {
  if (status === "DRAFT") return EnumAmplitudePurchaseType.New;
  return status === "REJECTED" && rejectReason ? EnumAmplitudePurchaseType.Resubmission : EnumAmplitudePurchaseType.Old;
}

const factsOf = (draft: Draft) => ({
  number_of_photos: draft.extraImages?.length,
  purchase_date: convertDateToYearMonthString(draft.whenToGetIt),
  purchase_location: draft.whereToGetIt,
  upload_type: uploadTypeOf(draft),
});

/** The form has passed its check. */
export const completedEvent = (draft: Draft) => ({
  event_id: EnumBrazeEventIds.TapAddNewItemComplete,
  designer: draft.designers?.[0]?.name,
  item_price: draft.price,
  ...factsOf(draft),
});

/** The seller has ticked the check list, and the server has taken the edit. */
export const agreedEvent = (draft: Draft) => ({
  event_id: EnumBrazeEventIds.TapUploadItemAgreementOk,
  designer: draft.designers?.[0]?.nameTag,
  price: draft.price,
  whenPurchasePriceAmount: draft.whenPurchasePrice?.amount,
  ...factsOf(draft),
});

/** The same for an item that goes to its review. */
export const agreedToReviewEvent = (draft: Draft) => ({
  ...agreedEvent(draft),
  whenPurchasePriceAmount: draft.whenPurchasePrice?.amount ?? 0,
  product: [draft.name ?? ""],
});

/** For the attribution service. */
export const publishedValues = ({
  id,
  price,
  whenPurchasePrice,
  designers,
  category,
  product,
  lineup,
  condition,
}: Draft) => ({
  item_id: id,
  price,
  whenPurchasePriceAmount: whenPurchasePrice?.amount ?? 0,
  designer: designers?.[0]?.nameTag ?? "",
  category: category?.localizedName || product?.categories?.[0]?.localizedName || "",
  condition: condition ?? "",
  product_name: product?.name ?? "",
  product_group: lineup?.name ?? "",
});
