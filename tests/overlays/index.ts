/** The whole app, and a door through which tests open what its screens open. The app itself has no such door. */
import "@/app/index";
import { screens } from "@/app/screens";
import { targetAccountVar } from "@/state/person/myPage";
import { handlePriceEditInput } from "@/ui/keyboard/keyboard";
import * as bottomModal from "@/ui/popup/bottomModal";
import * as centrePopup from "@/ui/popup/centrePopup";
import * as confirmPopup from "@/ui/popup/confirmPopup";
import * as dropdown from "@/ui/popup/dropdown";
import * as imageConfirm from "@/ui/popup/imageConfirm";
import * as modalStack from "@/ui/popup/modalStack";
import * as oneTimePopup from "@/ui/popup/oneTimePopup";
import { SheetScreen } from "./SheetScreen";

const door = {
  ...bottomModal,
  ...centrePopup,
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
    door: typeof door;
  }
}

window.door = door;

// The tab "검색" shows it.
screens.SearchScreen = SheetScreen;
