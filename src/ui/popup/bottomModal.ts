import { makeVar } from "@apollo/client/cache";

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

/** The content's own follow-up. The web page that opens the invite sheet hands over the code in its place. */
export type BottomModalClick = (() => void | Promise<void>) | string;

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

type Request = [
  category: EnumBottomModalCategory,
  onClick?: BottomModalClick,
  option?: string,
  addintionalData?: BottomModalData,
];

const closed: BottomModalState = { open: false, categories: [], option: "" };

export const bottomModalVar = makeVar(closed);

/** The sheet is on its way out: it still covers the window, but another may already be asked for. */
export const isBottomModalLeavingVar = makeVar(false);
let next: Request | undefined;

/** Opens the bottom modal. One that is open stays; a request that comes while it slides out waits for its end. */
export function handleOpenBottomModal(...request: Request) {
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
  if (request) handleOpenBottomModal(...request);
}
