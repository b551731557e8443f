/*
 * Decides which required fields of a draft are filled. Both list functions filter the same array
 * through the same table of predicates, so for equal arguments a field lands in exactly one of the
 * two results.
 */
import type { RequiredField } from "@/features/selling/form/formState";
import type { Draft } from "@/state/selling/draft";

/**
 * Results count only as truthy or falsy: a price of 0 is missing, while a purchase price of {
 * amount: 0 } is an object and passes.
 */
const isFilled: Record<RequiredField, (draft: Draft, needsSubName: boolean) => unknown> = {
  photos: ({ thumbnailImage, extraImages }) => thumbnailImage && extraImages?.length,
  itemName: ({ name }) => name,
  // The form shows this field only if the item has a name.
  subName: ({ name, subName }, needsSubName) => subName || !needsSubName || !name,
  condition: ({ condition }) => condition && condition !== "UNKNOWN",
  price: ({ price }) => price,
  // 0 is valid, for a gift.
  whenPurchasePrice: ({ whenPurchasePrice }) => whenPurchasePrice,
};

/**
 * This order is also the order of both results.
 */
const requiredFields: RequiredField[] = ["photos", "itemName", "subName", "condition", "price", "whenPurchasePrice"];

export const filledFields = (draft: Draft, needsSubName: boolean) =>
  requiredFields.filter((field) => isFilled[field](draft, needsSubName));

export const missingFields = (draft: Draft, needsSubName: boolean) =>
  requiredFields.filter((field) => !isFilled[field](draft, needsSubName));

export const lacksMeetingPlace = (draft: Draft) =>
  Boolean(draft.isAllowDirectTransaction && !draft.locationDescription);
