/** The whole app plus `window.testApi`, with which tests open popups and sheets. The real app does not have it. */
import "@/app/index";
import { screens } from "@/app/screens";
import { targetAccountVar } from "@/state/user/myPage";
import { handlePriceEditInput } from "@/ui/keyboard/keyboard";
import * as bottomModal from "@/ui/popup/bottomModal";
import * as centerPopup from "@/ui/popup/centerPopup";
import * as confirmPopup from "@/ui/popup/confirmPopup";
import * as dropdown from "@/ui/popup/dropdown";
import * as imageConfirm from "@/ui/popup/imageConfirm";
import * as modalStack from "@/ui/popup/modalStack";
import * as oneTimePopup from "@/ui/popup/oneTimePopup";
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
