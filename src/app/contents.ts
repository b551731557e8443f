import type { Contents } from "@/ui/overlay/contents";
import {
  FullSheetCustomStyle,
  FullSheetFixedCTALayout,
  FullSheetGeneral,
  FullSheetStackItem,
} from "@/ui/overlay/screenSheet/fullSheets";
import { BottomSheetGeneral, StackBottomSheetGeneral } from "@/ui/overlay/sheet/BottomSheetGeneral";
import {
  AutoHeightSheet,
  AutoHeightStackSheet,
  CheckListSheet,
  FullSheetContainer,
  StretchedSheet,
} from "@/ui/overlay/sheet/frames";

const signIn = () => import("@/features/signIn/ModalLogin").then((module) => module.ModalLogin);
const penaltyGuide = () => import("@/features/penaltyGuide/PenaltyGuide");
const termsSheets = () => import("@/features/paymentTerms/termsSheets");
const brandPayConfirmation = () => import("@/features/payment/brandPay/ModalPurchaseBrandPay");
const consignmentAddresses = () => import("@/features/consignment/shipping/addresses/addressSheets");
const eventSheets = () => import("@/dev/sheets/eventSheets");
const itemMenus = () => import("@/features/items/menus/ItemMenus");

/** The frame and the content of each popup, modal and sheet. The content is loaded when it is first opened. */
export const contents: Contents = {
  bottomModals: {
    MyProfile: {
      frame: FullSheetFixedCTALayout,
      load: () => import("@/features/settings/profile/ModalMyProfile").then((module) => module.ModalMyProfile),
    },
    AddressAdd: {
      frame: FullSheetFixedCTALayout,
      load: () =>
        import("@/features/addresses/ModalMyAddressRegistration").then((module) => module.ModalMyAddressRegistration),
    },
    AddressModify: {
      frame: FullSheetFixedCTALayout,
      load: () => import("@/features/addresses/ModalMyAddressModify").then((module) => module.ModalMyAddressModify),
    },
    AddressOption: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/addresses/AddressOptions").then((module) => module.AddressOptions),
    },
    AccountAdd: {
      frame: FullSheetFixedCTALayout,
      load: () =>
        import("@/features/payoutAccounts/ModalMyAccountRegistration").then(
          (module) => module.ModalMyAccountRegistration,
        ),
    },
    AccountOption: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/payoutAccounts/AccountOptions").then((module) => module.AccountOptions),
    },
    DeliveryAdd: {
      frame: FullSheetFixedCTALayout,
      load: () =>
        import("@/features/orders/seller/invoice/ModalMyDeliveryRegistration").then(
          (module) => module.ModalMyDeliveryRegistration,
        ),
    },
    PenaltyGuide: {
      frame: FullSheetGeneral,
      load: () => penaltyGuide().then((module) => module.ModalPenaltyGuide),
    },
    ChatRoomOption: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/chat/ChatRoomOptions").then((module) => module.ChatRoomOptions),
    },
    LoginModal: { frame: FullSheetContainer, load: signIn },
    LuckyDrawEnd: {
      frame: FullSheetGeneral,
      load: () => import("@/features/luckyDraw/winners/ModalLuckyDrawEnd").then((module) => module.ModalLuckyDrawEnd),
    },
    VBank: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/payment/virtualAccount/ModalVirtualBank").then((module) => module.ModalVirtualBank),
    },
    NoAuth: { frame: BottomSheetGeneral, load: () => brandPayConfirmation().then((module) => module.ModalNoAuth) },
    PointGuide: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/points/CardPointGuide").then((module) => module.ModalPointGuide),
    },
    DropdownBottomSheet: {
      load: () => import("@/ui/overlay/dropdown/DropdownBottomSheet").then((module) => module.DropdownBottomSheet),
    },
    Report: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/chat/report/ModalButtonListReport").then((module) => module.ModalButtonListReport),
    },
    Installment: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/checkout/BottomContentInstallment").then((module) => module.BottomContentInstallment),
    },
    InviteCode: {
      load: () =>
        import("@/features/points/codes/ModalBottomInviteCode").then((module) => module.ModalBottomInviteCode),
    },
    PaymentTerms: { frame: BottomSheetGeneral, load: () => termsSheets().then((module) => module.ModalPaymentTerms) },
    CertifiedAccount: {
      frame: BottomSheetGeneral,
      load: () => termsSheets().then((module) => module.ModalPaymentAgree),
    },
    PurchaseFee: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/checkout/BottomContentPurchaseFee").then((module) => module.BottomContentPurchaseFee),
    },
    WriteReviewGuide: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/reviews/ModalBottomWriteReviewGuide").then((module) => module.ModalBottomWriteReviewGuide),
    },
    SelectedDeliveryName: {
      frame: StretchedSheet,
      load: () =>
        import("@/features/consignment/shipping/invoice/BottomContentSelectedDeliveryName").then(
          (module) => module.BottomContentSelectedDeliveryName,
        ),
    },
    SendingAddressRegistration: {
      frame: FullSheetFixedCTALayout,
      load: () => consignmentAddresses().then((module) => module.BottomFullContentSendingAddressRegistration),
    },
    ReturningAddressRegistration: {
      frame: FullSheetFixedCTALayout,
      load: () => consignmentAddresses().then((module) => module.BottomFullContentReturningAddressRegistration),
    },
    ReturningAddressModify: {
      frame: FullSheetFixedCTALayout,
      load: () => consignmentAddresses().then((module) => module.BottomFullContentReturningAddressModity),
    },
    ReturningAddressOption: {
      frame: BottomSheetGeneral,
      load: () => consignmentAddresses().then((module) => module.BottomContentReturningAddressOption),
    },
    VeskLab: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/consignment/shipping/pickup/BottomContentVeskLab").then(
          (module) => module.BottomContentVeskLab,
        ),
    },
    SellerLevel: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/settings/BottomSellerLevel").then((module) => module.BottomSellerLevel),
    },
    WebViewBottomCommon: {
      frame: FullSheetCustomStyle,
      load: () =>
        import("@/features/webView/sheets/WebViewCommonBottomModal").then((module) => module.WebViewCommonBottomModal),
    },
    OrderType: {
      frame: AutoHeightSheet,
      load: () =>
        import("@/features/checkout/orderType/BottomContentOrderType").then((module) => module.BottomContentOrderType),
    },
    OrderTypeDidirerud: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/checkout/orderType/BottomContentOrderTypeVeskLab").then(
          (module) => module.BottomContentOrderTypeVeskLab,
        ),
    },
    OrderTypeOnlyInspection: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/checkout/orderType/BottomContentOrderTypeOnlyInspection").then(
          (module) => module.BottomContentOrderTypeOnlyInspection,
        ),
    },
    StarReview: {
      frame: BottomSheetGeneral,
      load: () => import("@/features/appReview/BottomStarReview").then((module) => module.BottomStarReview),
    },
    ExternalPromotion: {
      frame: AutoHeightSheet,
      load: () =>
        import("@/features/points/codes/ModalBottomExternalPromotion").then(
          (module) => module.ModalBottomExternalPromotion,
        ),
    },
    DirectTransactionInfo: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/directTrade/ModalBottomDirectTransactionInfo").then(
          (module) => module.ModalBottomDirectTransactionInfo,
        ),
    },
    ItemDraftCheckList: {
      frame: CheckListSheet,
      load: () =>
        import("@/features/selling/submit/ModalItemDraftCheckList").then((module) => module.ModalItemDraftCheckList),
    },
    CommissionFee: {
      frame: AutoHeightSheet,
      load: () =>
        import("@/features/commission/CommissionFeeModalContetns").then((module) => module.ModalBottomCommissionFee),
    },
    ExternalItem: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/product/cafe/ModalExternalItemTerms").then((module) => module.ModalExternalItemTerms),
    },
    PurchaseBrandPay: {
      frame: BottomSheetGeneral,
      load: () => brandPayConfirmation().then((module) => module.ModalPurchaseBrandPay),
    },
    PersonalCodeInfo: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/checkout/customs/BottomContentPersonalCodeInfo").then(
          (module) => module.BottomContentPersonalCodeInfo,
        ),
    },
  },

  stackedSheets: {
    ConditionSelect: {
      frame: AutoHeightStackSheet,
      load: () => import("@/features/conditions/ModalConditionSelect").then((module) => module.ModalConditionSelect),
    },
    UploadConditionSelect: {
      frame: AutoHeightStackSheet,
      load: () =>
        import("@/features/conditions/ModalUploadConditionSelect").then((module) => module.ModalUploadConditionSelect),
    },
    MonthYearPicker: {
      load: () => import("@/ui/overlay/modalStack/PickerMonthYear").then((module) => module.PickerMonthYear),
    },
    ItemsDelete: {
      frame: StackBottomSheetGeneral,
      load: () => itemMenus().then((module) => module.ItemsDeleteMenu),
    },
    ItemEdit: {
      frame: StackBottomSheetGeneral,
      load: () => itemMenus().then((module) => module.ItemEditMenu),
    },
    ItemEditCompanyMemberSeller: {
      frame: StackBottomSheetGeneral,
      load: () => itemMenus().then((module) => module.ItemEditCompanyMemberSellerMenu),
    },
    ItemEditCompanyMemberBuyer: {
      frame: StackBottomSheetGeneral,
      load: () => itemMenus().then((module) => module.ItemEditCompanyMemberBuyerMenu),
    },
    ItemDelete: {
      frame: StackBottomSheetGeneral,
      load: () => itemMenus().then((module) => module.ItemDeleteMenu),
    },
    UserReport: {
      frame: StackBottomSheetGeneral,
      load: () => import("@/features/reports/UserReportMenu").then((module) => module.UserReportMenu),
    },
    OradelCafe: {
      frame: AutoHeightStackSheet,
      load: () => import("@/features/cafe/ModalOradelCafeShare").then((module) => module.ModalOradelCafeShare),
    },
    Login: { frame: FullSheetCustomStyle, load: signIn },
    WebView: {
      frame: FullSheetStackItem,
      load: () =>
        import("@/features/webView/sheets/WebViewBottomStackModal").then((module) => module.WebViewBottomStackModal),
    },
    ModalLuckyDraw: {
      frame: FullSheetStackItem,
      load: () => import("@/features/luckyDraw/calendar/ModalLuckyDraw").then((module) => module.ModalLuckyDraw),
    },
    LuckyKeyword: {
      frame: FullSheetStackItem,
      load: () => import("@/features/luckyDraw/entry/ModalLuckyKeyword").then((module) => module.ModalLuckyKeyword),
    },
    PenaltyGuide: {
      frame: FullSheetStackItem,
      load: () => penaltyGuide().then((module) => module.PushOntoModalPenaltyGuide),
    },
    Amplitude: { frame: FullSheetStackItem, load: () => eventSheets().then((module) => module.ModalAmplitude) },
    Braze: { frame: FullSheetStackItem, load: () => eventSheets().then((module) => module.ModalBraze) },
    AppsFlyerDebug: {
      frame: FullSheetStackItem,
      load: () => eventSheets().then((module) => module.ModalAppsFlyerDebug),
    },
    AmplitudeHistory: {
      frame: FullSheetStackItem,
      load: () => import("@/dev/sheets/ModalAmplitudeHistory").then((module) => module.ModalAmplitudeHistory),
    },
    FontCheck: {
      frame: FullSheetStackItem,
      load: () => import("@/dev/sheets/ScreenFontCheck").then((module) => module.ScreenFontCheck),
    },
  },

  popupBodies: {
    LuckyDrawNotice: () => import("@/features/luckyDraw/optIn/PopupLuckyDraw").then((module) => module.PopupLuckyDraw),
    PaymentFailed: () =>
      import("@/features/payment/split/PopupPaymentFailed").then((module) => module.PopupPaymentFailed),
  },

  wholePopups: {
    PopupFront: () => import("@/features/startupPopups/front/PopupFront").then((module) => module.PopupFront),
  },

  inPageModals: {
    KbPayTermsOfPurchase: {
      frame: BottomSheetGeneral,
      load: () =>
        import("@/features/paymentTerms/ModalKbPayTermsOfPurchase").then((module) => module.ModalKbPayTermsOfPurchase),
    },
  },

  filterSheets: {
    FilterBottomSheet: () => import("@/features/filters/FilterBottomSheet").then((module) => module.FilterBottomSheet),
    FilterModal: () => import("@/features/filters/modal/FilterModal").then((module) => module.FilterModal),
  },
};
