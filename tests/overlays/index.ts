/** The whole app plus `window.testApi`, with which tests open popups and sheets. The real app does not have it. */
import "@/app/index";
import { screens } from "@/app/screens";
import { targetAccountVar } from "@/state/user/myPage";
import { handlePriceEditInput } from "@/ui/keyboard/keyboard";
import * as bottomModal from "@/ui/overlay/bottomModal/bottomModal";
import * as confirmPopup from "@/ui/overlay/confirmPopup/confirmPopup";
import * as dropdown from "@/ui/overlay/dropdown/dropdown";
import * as imageConfirm from "@/ui/overlay/imageConfirm/imageConfirm";
import * as modalStack from "@/ui/overlay/modalStack/modalStack";
import * as centerPopup from "@/ui/overlay/popup/centerPopup";
import * as oneTimePopup from "@/ui/overlay/popup/oneTimePopup";
import { SheetScreen } from "./SheetScreen";

const testApi = {
  ...bottomModal,
  ...centerPopup,
  ...confirmPopup,
  ...dropdown,
  ...imageConfirm,
  ...modalStack,
  ...oneTimePopup,
  handlePriceEditInput,
  openAccountOptions() {
    targetAccountVar({
      id: "account",
      isDefault: true,
      bankAccountHolder: "김베스크",
      bankAccountNumber: "110123456789",
      bankAccountType: "SHINHAN",
    });
    bottomModal.handleOpenBottomModal("AccountOption");
  },
};

declare global {
  interface Window {
    testApi: typeof testApi;
  }
}

window.testApi = testApi;

// Replaces the screen of the tab "검색".
screens.SearchScreen = SheetScreen;
