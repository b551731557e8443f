import { makeVar } from "@apollo/client/cache";
import { doNothing } from "@/state/doNothing";
import { EnumPopUpModalCategory } from "@/ui/overlay/confirmPopup/confirmPopup";

export interface OneTimePopupState {
  open: boolean;
  category: EnumPopUpModalCategory;
  /** Called when the user presses the button. */
  action: () => void;
  /** Called by the close button and the back key. */
  onClose: () => void;
  /** Called when a link has closed the popup, before the link's target opens. */
  onLink: () => void;
  buttonText: string;
  /** "notify" asks for the notification permission, "welcome" is shown after the sign-up. */
  buttonState: "" | "notify" | "welcome";
}

const closed: OneTimePopupState = {
  open: false,
  category: EnumPopUpModalCategory.None,
  action: doNothing,
  onClose: doNothing,
  onLink: doNothing,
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
