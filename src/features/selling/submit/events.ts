import { EnumBrazeEventIds } from "@/analytics/events";
import { convertDateToYearMonthString } from "@/features/selling/fields/purchaseMonth";
import type { Draft } from "@/state/selling/draft";

const EnumAmplitudePurchaseType = { New: "new", Old: "old", Resubmission: "resubmission" } as const;

export function getUploadType({ status, rejectReason }: Draft) {
  if (status === "DRAFT") return EnumAmplitudePurchaseType.New;
  return status === "REJECTED" && rejectReason ? EnumAmplitudePurchaseType.Resubmission : EnumAmplitudePurchaseType.Old;
}

const getCommonProperties = (draft: Draft) => ({
  number_of_photos: draft.extraImages?.length,
  purchase_date: convertDateToYearMonthString(draft.whenToGetIt),
  purchase_location: draft.whereToGetIt,
  upload_type: getUploadType(draft),
});

/** Logged when the form is complete and the check list opens. */
export const completedEvent = (draft: Draft) => ({
  event_id: EnumBrazeEventIds.TapAddNewItemComplete,
  designer: draft.designers?.[0]?.name,
  item_price: draft.price,
  ...getCommonProperties(draft),
});

/** Logged after the server has accepted an edit to an item on sale. */
export const editedEvent = (draft: Draft) => ({
  event_id: EnumBrazeEventIds.TapUploadItemAgreementOk,
  designer: draft.designers?.[0]?.nameTag,
  price: draft.price,
  whenPurchasePriceAmount: draft.whenPurchasePrice?.amount,
  ...getCommonProperties(draft),
});

/** Logged after a new item has been submitted for review. */
export const submittedForReviewEvent = (draft: Draft) => ({
  ...editedEvent(draft),
  whenPurchasePriceAmount: draft.whenPurchasePrice?.amount ?? 0,
  product: [draft.name ?? ""],
});

/** The values for the attribution service. */
export const attributionValues = ({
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
