import { makeVar } from "@apollo/client/cache";

/**
 * What the back key does on the focused screen. "Inbound" is the mode while the screen is open. After a press, and a
 * confirmation if the mode asks for one, it becomes "outbound", and the screen closes itself.
 */
export const EnumBackHandlerActionType = {
  DEFAULT: 0,
  PURCHASE_IAMPORT_INBOUND: 1,
  PURCHASE_IAMPORT_OUTBOUND_CONFIRMED: 2,
  PURCHASE_COMPLETE: 3,
  SCREEN_SNS_IMAGE_GALLERY_INBOUND: 4,
  SCREEN_SNS_IMAGE_GALLERY_OUTBOUND_CONFIRMED: 5,
  BACK_OR_HOME_INBOUND: 6,
  BACK_OR_HOME_OUTBOUND: 7,
  CLOSE_POPUP_WITH_BOTTOMSHEET: 8,
} as const;
export type EnumBackHandlerActionType = (typeof EnumBackHandlerActionType)[keyof typeof EnumBackHandlerActionType];

interface BackMode {
  type: EnumBackHandlerActionType;
  payload: null;
}

/** One mode for the whole app. The last screen that sets it wins. */
export const backHandlerActionVar = makeVar<BackMode>({ type: EnumBackHandlerActionType.DEFAULT, payload: null });

export function setBackMode(type: EnumBackHandlerActionType) {
  backHandlerActionVar({ type, payload: null });
}
