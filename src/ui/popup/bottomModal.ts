import { makeVar } from "@apollo/client/cache";
import type { ScreenName } from "@/config/screenNames";

/** What the app-wide bottom modal can show. */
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

type FollowUp = () => void | Promise<void>;

/** The content's own follow-up. The web page that opens the invite sheet hands over the code in its place. */
export type BottomModalClick = FollowUp | string;

/** Which chat room the room's menu is about. */
interface BottomModalData {
  chatRoomIdx?: number;
  chatRoomId?: string;
}

export interface BottomModalState {
  open: boolean;
  /** The last one is shown. */
  categories: EnumBottomModalCategory[];
  /** The screen, the role or the person for whom the content was opened. */
  option: string;
  onClick?: BottomModalClick;
  addintionalData?: BottomModalData;
}

type TradeChoice = [onClick: FollowUp, openedBy: ScreenName];

/** What a content must be handed. One without a row takes nothing. */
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

type OpenBottomModal = <Category extends EnumBottomModalCategory>(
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

/** The sheet is on its way out: it still covers the window, but another may already be asked for. */
export const isBottomModalLeavingVar = makeVar(false);
let next: BottomModalRequest | undefined;

/** Opens the bottom modal. One that is open stays; a request that comes while it slides out waits for its end. */
export const handleOpenBottomModal: OpenBottomModal = open;

function open(...request: BottomModalRequest) {
  const modal = bottomModalVar();
  if (modal.open) {
    if (isBottomModalLeavingVar()) next = request;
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

/** Closes the bottom modal at once, or turns back to the content below the last one. */
export function handleCloseBottomModal() {
  const modal = bottomModalVar();
  isBottomModalLeavingVar(false);
  if (modal.categories.length > 1) {
    bottomModalVar({ ...modal, categories: modal.categories.slice(0, -1) });
    return;
  }
  bottomModalVar(closed);
  const request = next;
  next = undefined;
  if (request) open(...request);
}

/** What the opener of the sheet gave it to do, if anything. Read it before closing: the next opener brings its own. */
export function openerAction(): (() => unknown) | undefined {
  const { onClick } = bottomModalVar();
  return typeof onClick === "function" ? onClick : undefined;
}
