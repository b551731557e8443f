import { makeVar } from "@apollo/client/cache";
import type { ResultOf, VariablesOf } from "gql.tada";
import type { IMAGE_FIELDS } from "@/api/graphql/documents/fragments";
import type { USER_CREATE_IMAGE_SIGNED_URL } from "@/api/graphql/documents/image";
import { makePersonalVar } from "@/session/signOut";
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

/** The address and the account whose menu is open. */
export const targetAdressVar = makePersonalVar<ShippingAddress | null>(null);
export const targetAccountVar = makePersonalVar<SettlementMethod | null>(null);

/** Added to the address of the person's picture, which is fetched anew when this changes. */
export const profileGlobalTimeVar = makeVar(Date.now());

/** The list is scrolled so far that its tab menu stands on the scrolled background. */
export const myTapMenuColorVar = makeVar(false);
export const inviteTooltipVar = makeVar(true);

/** An invite code was accepted; the last one was refused. */
export const isParticipatedVar = makePersonalVar(false);
export const isParticipatedErrorVar = makePersonalVar(false);

/** The person has used no invite code yet. */
export const visibleVeskPointInsertButtonVar = makePersonalVar(false);

type PickerTask = {
  temporaryProfileImage: { imageId: string; uri: string } | null;
  imageEntities: ResultOf<typeof IMAGE_FIELDS>[] | null;
  createImageSignedUrlInput: VariablesOf<typeof USER_CREATE_IMAGE_SIGNED_URL>["createImageSignedUrlInput"] | null;
  limit: number | null;
  firstUpload: boolean;
  extraImageIds: string[];
  croppedImage: { uri: string | null; offsetX: number; offsetY: number };
};

/** What the photo picker is to do, and what came of it. */
export const cameraVar = makePersonalVar<PickerTask>({
  temporaryProfileImage: null,
  imageEntities: null,
  createImageSignedUrlInput: null,
  limit: null,
  firstUpload: false,
  extraImageIds: [],
  croppedImage: { uri: null, offsetX: -1, offsetY: -1 },
});
