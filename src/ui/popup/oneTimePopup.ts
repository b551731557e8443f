import { makeVar } from "@apollo/client/cache";
import { doNothing } from "@/state/doNothing";
import { EnumPopUpModalCategory } from "@/ui/popup/confirmPopup";

export interface OneTimePopupState {
  open: boolean;
  category: EnumPopUpModalCategory;
  /** The work of the popup's button. */
  action: () => void;
  /** The work of the close control and of the back key. */
  onClose: () => void;
  buttonText: string;
  /** "notify" offers notifications, "welcome" greets whoever has signed up. */
  buttonState: "" | "notify" | "welcome";
}

const closed: OneTimePopupState = {
  open: false,
  category: EnumPopUpModalCategory.None,
  action: doNothing,
  onClose: doNothing,
  buttonText: "",
  buttonState: "",
};

export const oneTimePopupVar = makeVar(closed);

export function openOneTimePopup(change: Partial<OneTimePopupState>) {
  oneTimePopupVar({ ...oneTimePopupVar(), ...change });
}

export function closeOneTimePopup() {
  openOneTimePopup(closed);
}
