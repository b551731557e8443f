import type { EssentialField } from "@/features/selling/form/formState";
import type { Draft } from "@/state/selling/draft";

const isFilled: Record<EssentialField, (draft: Draft, needsSubName: boolean) => unknown> = {
  photos: ({ thumbnailImage, extraImages }) => thumbnailImage && extraImages?.length,
  itemName: ({ name }) => name,
  // Its field appears only under a name.
  subName: ({ name, subName }, needsSubName) => subName || !needsSubName || !name,
  condition: ({ condition }) => condition && condition !== "UNKNOWN",
  price: ({ price }) => price,
  // Any amount will do: a gift cost nothing.
  whenPurchasePrice: ({ whenPurchasePrice }) => whenPurchasePrice,
};

const essentials: EssentialField[] = ["photos", "itemName", "subName", "condition", "price", "whenPurchasePrice"];

export const filledFields = (draft: Draft, needsSubName: boolean) =>
  essentials.filter((field) => isFilled[field](draft, needsSubName));

export const missingFields = (draft: Draft, needsSubName: boolean) =>
  essentials.filter((field) => !isFilled[field](draft, needsSubName));

export const lacksMeetingPlace = (draft: Draft) =>
  Boolean(draft.isAllowDirectTransaction && !draft.locationDescription);
