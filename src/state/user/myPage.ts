import { makeVar } from "@apollo/client/cache";
import type { ResultOf, VariablesOf } from "gql.tada";
import type { IMAGE_FIELDS } from "@/api/graphql/documents/fragments";
import type { USER_CREATE_IMAGE_SIGNED_URL } from "@/api/graphql/documents/image";
import { makeUserScopedVar } from "@/session/signOut";
import type { SettlementMethod, ShippingAddress } from "./userRecord";

export const EnumTabMenuType = {
  RecommendedItem: "RecommendedItem",
  WishListItem: "WishListItem",
  Activity: "Activity",
  Keyword: "Keyword",
} as const;
export type EnumTabMenuType = (typeof EnumTabMenuType)[keyof typeof EnumTabMenuType];

export const EnumMyTabMenuType = {
  MySellItem: "MySellItem",
  MyStyleItem: "MyStyleItem",
  MyShoppingItem: "MyShoppingItem",
  MyMomentItem: "MyMomentItem",
  MyCommissionItem: "MyCommissionItem",
} as const;
export type EnumMyTabMenuType = (typeof EnumMyTabMenuType)[keyof typeof EnumMyTabMenuType];

/** The address and the account whose options menu is open. */
export const targetAdressVar = makeUserScopedVar<ShippingAddress | null>(null);
export const targetAccountVar = makeUserScopedVar<SettlementMethod | null>(null);

/** Added to the URL of the profile image, so that a new value reloads the image. */
export const profileGlobalTimeVar = makeVar(Date.now());

/** True when the list is scrolled so far that its tab menu has the background colour of the scrolled state. */
export const myTapMenuColorVar = makeVar(false);
export const inviteTooltipVar = makeVar(true);

/** Whether the last invite code was accepted or refused. Written, but no screen reads them yet. */
export const isParticipatedVar = makeUserScopedVar(false);
export const isParticipatedErrorVar = makeUserScopedVar(false);

/** True when the user has not used an invite code. */
export const visibleVeskPointInsertButtonVar = makeUserScopedVar(false);

type PickerTask = {
  temporaryProfileImage: { imageId: string; uri: string } | null;
  imageEntities: ResultOf<typeof IMAGE_FIELDS>[] | null;
  createImageSignedUrlInput: VariablesOf<typeof USER_CREATE_IMAGE_SIGNED_URL>["createImageSignedUrlInput"] | null;
  limit: number | null;
  firstUpload: boolean;
  extraImageIds: string[];
  croppedImage: { uri: string | null; offsetX: number; offsetY: number };
};

/** The task of the photo picker and its result. */
export const cameraVar = makeUserScopedVar<PickerTask>({
  temporaryProfileImage: null,
  imageEntities: null,
  createImageSignedUrlInput: null,
  limit: null,
  firstUpload: false,
  extraImageIds: [],
  croppedImage: { uri: null, offsetX: -1, offsetY: -1 },
});
