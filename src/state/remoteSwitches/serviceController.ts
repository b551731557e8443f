import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface CodeSheetTexts {
  headerTitleText: string;
  inputTitleText: string;
  placeholderText: string;
}

interface TextBanner {
  title: string;
  deepLink: string;
  bannerType: string;
}

interface ServiceController {
  footerServiceController: { id: string; title: string; serviceType: string; deepLink: string }[];
  /** "KCP". Any other value selects the other payment gateway. */
  generalPayment: { pgType: string };
  /** Sellers who cannot be reported or blocked. */
  oradelSellerIds: string[];
  commisionConfirmPopup: boolean;
  controlBanner: {
    moment: { imageUrl: string; deepLink: string; bannerType: string }[];
    mySellItemListSwipeBanner: TextBanner[];
    upload: unknown[];
    certificationProcess: unknown[];
  };
  momentAddBtn: { myScreen: boolean; momentScreen: boolean };
  inviteCodeController: {
    numberOfDays: number;
    numberOfToolTipDays: number;
    pointButtonNumberOfDays: number;
    inviteCodeBottomSheet: CodeSheetTexts;
    inviteFriendCodeBottomSheet: CodeSheetTexts;
    veskTapButtonText: string;
    veskTapButtonDeepLink: string;
    pointInputButtonText: string;
  };
  inspectionReportButton: { buttonText: string; deepLink: string };
  searchTab: { searchCategoryNumber: number };
  /** Users who select photos in the system's photo picker. */
  nativeAlbumUserIds: string[];
  disableFaq: boolean;
  /** Sellers who offer only certain transaction types. */
  transactionTypeByUserId: { userId: string; transactionTypes: string[] }[];
  buyoutConfirmPopupContents: { desc: string };
  offlineBookingUrl: string;
  mypageVeskIntroCategoryOnOff: boolean;
  mypageVeskIntroCategory: unknown[];
}

const noTexts: CodeSheetTexts = { headerTitleText: "", inputTitleText: "", placeholderText: "" };

export const [serverlessServiceControllerAtom, writeOnlyServerlessServiceControllerAtom] =
  remoteDocument<ServiceController>({
    footerServiceController: [],
    generalPayment: { pgType: "KCP" },
    oradelSellerIds: [],
    commisionConfirmPopup: false,
    controlBanner: { moment: [], mySellItemListSwipeBanner: [], upload: [], certificationProcess: [] },
    momentAddBtn: { myScreen: false, momentScreen: false },
    inviteCodeController: {
      numberOfDays: 0,
      numberOfToolTipDays: 0,
      pointButtonNumberOfDays: 0,
      inviteCodeBottomSheet: noTexts,
      inviteFriendCodeBottomSheet: noTexts,
      veskTapButtonText: "",
      veskTapButtonDeepLink: "",
      pointInputButtonText: "",
    },
    inspectionReportButton: { buttonText: "", deepLink: "" },
    searchTab: { searchCategoryNumber: 0 },
    nativeAlbumUserIds: [],
    disableFaq: true,
    transactionTypeByUserId: [],
    buyoutConfirmPopupContents: { desc: "" },
    offlineBookingUrl: "",
    mypageVeskIntroCategoryOnOff: false,
    mypageVeskIntroCategory: [],
  });

export function useGetServerlessServiceController() {
  useLoadDocument(EnumFirebaseCollection.ServiceControllerData, writeOnlyServerlessServiceControllerAtom);
}
