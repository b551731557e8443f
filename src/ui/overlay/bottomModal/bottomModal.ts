import { makeVar } from "@apollo/client/cache";
import type { ScreenName } from "@/config/screenNames";

/** The contents of the app-wide bottom modal. */
export const EnumBottomModalCategory = {
  MyProfile: "MyProfile",
  AddressAdd: "AddressAdd",
  AddressModify: "AddressModify",
  AddressOption: "AddressOption",
  AccountAdd: "AccountAdd",
  AccountOption: "AccountOption",
  DeliveryAdd: "DeliveryAdd",
  SearchOrder: "SearchOrder",
  Share: "Share",
  NewServiceGuide: "NewServiceGuide",
  PenaltyGuide: "PenaltyGuide",
  ChatRoomOption: "ChatRoomOption",
  Certified: "Certified",
  LoginModal: "LoginModal",
  LuckyDrawEnd: "LuckyDrawEnd",
  VBank: "VBank",
  NoAuth: "NoAuth",
  CustomsIDNumber: "CustomsIDNumber",
  PointGuide: "PointGuide",
  DropdownBottomSheet: "DropdownBottomSheet",
  SnsDelete: "SnsDelete",
  SnsSuperAccount: "SnsSuperAccount",
  SnsSearchKeyword: "SnsSearchKeyword",
  SnsUploadGuide: "SnsUploadGuide",
  ScreenCameraRoll: "ScreenCameraRoll",
  Report: "Report",
  Installment: "Installment",
  InviteCode: "InviteCode",
  PaymentTerms: "PaymentTerms",
  Consignment: "Consignment",
  CertifiedAccount: "CertifiedAccount",
  PurchaseFee: "PurchaseFee",
  WriteReviewGuide: "WriteReviewGuide",
  SelectedDeliveryName: "SelectedDeliveryName",
  SendingAddressRegistration: "SendingAddressRegistration",
  ReturningAddressRegistration: "ReturningAddressRegistration",
  ReturningAddressModify: "ReturningAddressModify",
  SendingAddressOption: "SendingAddressOption",
  ReturningAddressOption: "ReturningAddressOption",
  VeskLab: "VeskLab",
  SellerLevel: "SellerLevel",
  WebViewBottomCommon: "WebViewBottomCommon",
  OrderType: "OrderType",
  OrderTypeDidirerud: "OrderTypeDidirerud",
  OrderTypeOnlyInspection: "OrderTypeOnlyInspection",
  StarReview: "StarReview",
  ExternalPromotion: "ExternalPromotion",
  DirectTransactionInfo: "DirectTransactionInfo",
  ItemDraftCheckList: "ItemDraftCheckList",
  CommissionFee: "CommissionFee",
  ExternalItem: "ExternalItem",
  PurchaseBrandPay: "PurchaseBrandPay",
  PersonalCodeInfo: "PersonalCodeInfo",
} as const;
export type EnumBottomModalCategory = (typeof EnumBottomModalCategory)[keyof typeof EnumBottomModalCategory];

/** These categories have no content. They would only dim the window until the next tap. */
type BareBottomModal =
  | "SearchOrder"
  | "Share"
  | "NewServiceGuide"
  | "Certified"
  | "CustomsIDNumber"
  | "SnsDelete"
  | "SnsSuperAccount"
  | "SnsSearchKeyword"
  | "SnsUploadGuide"
  | "ScreenCameraRoll"
  | "Consignment"
  | "SendingAddressOption";

/** The categories that can be opened. */
export type DrawnBottomModal = Exclude<EnumBottomModalCategory, BareBottomModal>;

type FollowUp = () => void | Promise<void>;

/** A callback for the content. For the invite sheet, a web page passes the invite code instead. */
export type BottomModalClick = FollowUp | string;

/** The chat room of the `ChatRoomOption` menu. */
interface BottomModalData {
  chatRoomIdx?: number;
  chatRoomId?: string;
  /** Closes the room's screen, also if another one is above it. */
  closeRoom?: () => void;
}

export interface BottomModalState {
  open: boolean;
  /** The last one is visible. */
  categories: EnumBottomModalCategory[];
  /** Depends on the category: the opening screen, a role or a user ID. */
  option: string;
  onClick?: BottomModalClick;
  addintionalData?: BottomModalData;
}

type TradeChoice = [onClick: FollowUp, openedBy: ScreenName];

/**
 * The arguments of `handleOpenBottomModal` after the category. Other categories have none. Sheets that need other data
 * belong to `modalStack.ts`.
 */
interface Payloads {
  CertifiedAccount: [onAgreed: FollowUp];
  ChatRoomOption: [offerToBlock: FollowUp, chatRoomId: string, room: Required<BottomModalData>];
  ExternalItem: [onAgreed: FollowUp];
  InviteCode: [code?: string, openedBy?: "ScreenCommonWebView"];
  ItemDraftCheckList: [onConfirmed: FollowUp];
  NoAuth: [pay: FollowUp];
  OrderType: TradeChoice;
  OrderTypeDidirerud: TradeChoice;
  OrderTypeOnlyInspection: TradeChoice;
  PurchaseBrandPay: [pay: FollowUp];
  Report: [block: FollowUp, userId: string];
  StarReview: [askForFeedback: FollowUp, role: "buyer" | "seller"];
}

type OpenBottomModal = <Category extends DrawnBottomModal>(
  category: Category,
  ...payload: Category extends keyof Payloads ? Payloads[Category] : []
) => void;

export type BottomModalRequest = [
  category: EnumBottomModalCategory,
  onClick?: BottomModalClick,
  option?: string,
  addintionalData?: BottomModalData,
];

const closed: BottomModalState = { open: false, categories: [], option: "" };

export const bottomModalVar = makeVar(closed);

/** Whether the close animation is running. */
export const isBottomModalClosingVar = makeVar(false);
let pendingRequest: BottomModalRequest | undefined;

/** Opens the bottom modal. Does nothing if it is already open. If it is closing, the new content opens afterwards. */
export const handleOpenBottomModal: OpenBottomModal = open;

function open(...request: BottomModalRequest) {
  const modal = bottomModalVar();
  if (modal.open) {
    if (isBottomModalClosingVar()) pendingRequest = request;
    return;
  }
  const [category, onClick, option, addintionalData] = request;
  bottomModalVar({
    ...modal,
    open: true,
    categories: [...modal.categories, category],
    ...(onClick && { onClick }),
    ...(option && { option }),
    ...(addintionalData && { addintionalData }),
  });
}

/** Closes the bottom modal without an animation, or returns to its previous content. */
export function handleCloseBottomModal() {
  const modal = bottomModalVar();
  isBottomModalClosingVar(false);
  if (modal.categories.length > 1) {
    bottomModalVar({ ...modal, categories: modal.categories.slice(0, -1) });
    return;
  }
  bottomModalVar(closed);
  const request = pendingRequest;
  pendingRequest = undefined;
  if (request) open(...request);
}

/** Returns the callback that was passed on opening. Call this before closing, because the next opening replaces it. */
export function getOpenerAction(): (() => unknown) | undefined {
  const { onClick } = bottomModalVar();
  return typeof onClick === "function" ? onClick : undefined;
}
