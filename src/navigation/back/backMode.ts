import { makeVar } from "@apollo/client/cache";

/**
 * What the focused screen wants the back key to do. "Inbound" asks or waits; "outbound" is the answer to leave, on
 * which the screen acts itself.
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

/** One mode for the whole app: the last screen to declare one wins. */
export const backHandlerActionVar = makeVar<BackMode>({ type: EnumBackHandlerActionType.DEFAULT, payload: null });

export function setBackMode(type: EnumBackHandlerActionType) {
  backHandlerActionVar({ type, payload: null });
}
