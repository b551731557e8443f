import { makeVar } from "@apollo/client/cache";
import type { ListedLuckyDraw, LuckyDrawCampaign } from "@/api/graphql/documents/event";
import type { ItemConditionEnum } from "@/api/graphql/enums";

/** The contents and the answers of stacked sheets. */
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

/** These categories have no content. Some of them are only used as answers. */
type BareStackedSheet =
  | "Cancel"
  | "ItemUpdate"
  | "ItemEditPrice"
  | "ItemEditState"
  | "AllItemsDelete"
  | "AddressEdit"
  | "AddressDefault"
  | "AddressDelete"
  | "AccountModify"
  | "AccountDefault"
  | "AccountDelete"
  | "Brands"
  | "Terms1"
  | "Terms2"
  | "UploadChecklist"
  | "VeskGuide";

/** The categories that can be opened. */
export type DrawnStackedSheet = Exclude<EnumSheetViewCategory, BareStackedSheet>;

/** `value` is the ID of the menu's item. */
type ItemId = { value: string | undefined };

/** The data of a sheet. Other categories have none. */
interface Payloads {
  ItemEdit: ItemId;
  ItemEditCompanyMemberSeller: ItemId;
  ItemEditCompanyMemberBuyer: ItemId;
  ItemDelete: ItemId;
  LuckyKeyword: { drawData: LuckyDrawCampaign; luckyDrawCampaignId: string };
  ModalLuckyDraw: { campaignData: ListedLuckyDraw };
  Amplitude: { value?: { body: string } };
  Braze: { value?: object };
  AppsFlyerDebug: { value?: object };
  UserReport: {
    /** A user ID if `banType` is "user", otherwise an item ID. */
    value: string;
    banType?: "user" | "item";
    /** Opens the report form of the screen that opened the sheet. */
    setOpenReportModal?: (isOpen: true) => void;
  };
}

export type ModalStackItem<Category extends EnumSheetViewCategory = EnumSheetViewCategory> = {
  [Each in Category]: {
    category: Each;
    /** Whether the user can only view the content, not select anything. */
    viewOnly?: boolean;
  } & (Each extends keyof Payloads ? Payloads[Each] : unknown);
}[Category];

export interface ModalStackAction {
  category: EnumSheetViewCategory;
  /** The sheet that sent the answer. */
  originalCategory: EnumSheetViewCategory;
  value?: unknown;
}

interface ModalStack {
  /** The last one is on top. Each category occurs only once. */
  stack: ModalStackItem[];
  action: ModalStackAction | null;
}

/**
 * The sheets above all screens, and the last answer. The screen that reads an answer must remove the sheet. A cancelled
 * sheet is removed automatically.
 */
export const modalStack = makeVar<ModalStack>({ stack: [], action: null });

/** Sheets that are closing or already invisible, but still on the stack. */
const closingSheets = new WeakSet<ModalStackItem>();

export function markAsClosing(item: ModalStackItem) {
  closingSheets.add(item);
}

/** Opens a sheet. Does nothing if one of the same category is open. Replaces one that is closing. */
export function pushOntoModalStack(item: ModalStackItem<DrawnStackedSheet>) {
  const { stack, action } = modalStack();
  const remaining = stack.filter((other) => !closingSheets.has(other) || other.category !== item.category);
  if (remaining.some(({ category }) => category === item.category)) return;
  modalStack({ stack: [...remaining, item], action });
}

export function popFromModalStack(category: EnumSheetViewCategory) {
  modalStack({ stack: modalStack().stack.filter((item) => item.category !== category), action: null });
}

/** The address of the page in the `WebView` sheet. */
export const modalStackUrlVar = makeVar({ stackUrl: "" });

/** The selected condition of the item that the user is registering. */
export const conditionModalSelectedValueVar = makeVar<ItemConditionEnum>("UNKNOWN");

/** Opens the sign-in sheet without an action after the sign-in. */
export function openLoginSheet() {
  pushOntoModalStack({ category: EnumSheetViewCategory.Login, viewOnly: true });
}
