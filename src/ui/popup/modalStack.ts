import { makeVar } from "@apollo/client/cache";
import type { ListedLuckyDraw, LuckyDrawCampaign } from "@/api/graphql/documents/event";
import type { ItemConditionEnum } from "@/api/graphql/enums";

/** What a stacked sheet shows, what it answers, or both. */
export const EnumSheetViewCategory = {
  Cancel: "Cancel",
  ConditionSelect: "ConditionSelect",
  UploadConditionSelect: "UploadConditionSelect",
  ItemEdit: "ItemEdit",
  ItemEditCompanyMemberSeller: "ItemEditCompanyMemberSeller",
  ItemEditCompanyMemberBuyer: "ItemEditCompanyMemberBuyer",
  ItempUpdate: "ItemUpdate",
  ItemEditPrice: "ItemEditPrice",
  ItemEditState: "ItemEditState",
  ItemDelete: "ItemDelete",
  ItemsDelete: "ItemsDelete",
  AllItemsDelete: "AllItemsDelete",
  AddressEdit: "AddressEdit",
  AddressDefault: "AddressDefault",
  AddressDelete: "AddressDelete",
  AccountModify: "AccountModify",
  AccountDefault: "AccountDefault",
  AccountDelete: "AccountDelete",
  Brands: "Brands",
  Login: "Login",
  OradelCafe: "OradelCafe",
  Terms1: "Terms1",
  Terms2: "Terms2",
  UploadChecklist: "UploadChecklist",
  PenaltyGuide: "PenaltyGuide",
  VeskGuide: "VeskGuide",
  MonthYearPicker: "MonthYearPicker",
  Amplitude: "Amplitude",
  LuckyKeyword: "LuckyKeyword",
  ModalLuckyDraw: "ModalLuckyDraw",
  UserReport: "UserReport",
  AmplitudeHistory: "AmplitudeHistory",
  FontCheck: "FontCheck",
  WebView: "WebView",
  Braze: "Braze",
  AppsFlyerDebug: "AppsFlyerDebug",
} as const;
export type EnumSheetViewCategory = (typeof EnumSheetViewCategory)[keyof typeof EnumSheetViewCategory];

/** The id of the item that a menu is about. */
type AboutItem = { value: string | undefined };

/** What a sheet is told beside its category. A category without a row is told nothing. */
interface Payloads {
  ItemEdit: AboutItem;
  ItemEditCompanyMemberSeller: AboutItem;
  ItemEditCompanyMemberBuyer: AboutItem;
  ItemDelete: AboutItem;
  LuckyKeyword: { drawData: LuckyDrawCampaign; luckyDrawCampaignId: string };
  ModalLuckyDraw: { campaignData: ListedLuckyDraw };
  Amplitude: { value?: { body: string } };
  Braze: { value?: object };
  AppsFlyerDebug: { value?: object };
  UserReport: {
    /** The id of a person where `banType` is "user", else that of an item. */
    value: string;
    banType?: "user" | "item";
    /** Opens the report form of the screen that asks. */
    setOpenReportModal?: (isOpen: true) => void;
  };
}

export type ModalStackItem<Category extends EnumSheetViewCategory = EnumSheetViewCategory> = {
  [Each in Category]: {
    category: Each;
    /** The sheet shows and does not let choose. */
    viewOnly?: boolean;
  } & (Each extends keyof Payloads ? Payloads[Each] : unknown);
}[Category];

export interface ModalStackAction {
  category: EnumSheetViewCategory;
  /** The sheet that answers. */
  originalCategory: EnumSheetViewCategory;
  value?: unknown;
}

interface ModalStack {
  /** In the order in which they lie on each other, no two of a category. */
  stack: ModalStackItem[];
  action: ModalStackAction | null;
}

/**
 * The sheets that lie over everything, and the last answer. A screen that has read an answer takes the sheet away; one
 * that was merely closed goes by itself.
 */
export const modalStack = makeVar<ModalStack>({ stack: [], action: null });

/** Sheets that slide out or have done so, and are still on the stack. */
const leaving = new WeakSet<ModalStackItem>();

export function markAsLeaving(item: ModalStackItem) {
  leaving.add(item);
}

/** Opens a sheet over everything. One of the same category that is open stays; one on its way out gives way. */
export function pushOntoModalStack(item: ModalStackItem) {
  const { stack, action } = modalStack();
  const present = stack.filter((other) => !leaving.has(other) || other.category !== item.category);
  if (present.some(({ category }) => category === item.category)) return;
  modalStack({ stack: [...present, item], action });
}

export function popFromModalStack(category: EnumSheetViewCategory) {
  modalStack({ stack: modalStack().stack.filter((item) => item.category !== category), action: null });
}

/** The page that the `WebView` sheet shows. */
export const modalStackUrlVar = makeVar({ stackUrl: "" });

/** The grade that was chosen for the item being registered. */
export const conditionModalSelectedValueVar = makeVar<ItemConditionEnum>("UNKNOWN");

/** The sign-in sheet. It sets nothing to follow the sign-in. */
export function openLoginSheet() {
  pushOntoModalStack({ category: EnumSheetViewCategory.Login, viewOnly: true });
}
