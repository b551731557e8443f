import { makeVar } from "@apollo/client/cache";

export const EnumOperatedLocation = { Chat: "chat", Detail: "detail", My: "my" } as const;
export type EnumOperatedLocation = (typeof EnumOperatedLocation)[keyof typeof EnumOperatedLocation];

/** The screen that opened the item sheet. Only this screen handles the sheet's result. */
export const operatedLocationVar = makeVar<EnumOperatedLocation | null>(null);

/** Additional lines in the sheet that explains the purchase fee. */
export const bottomModalDataVar = makeVar<string[] | null>(null);

/** The section to which the service guide scrolls when it opens. */
export const serviceGuideScrollVar = makeVar(0);

export function handleServiceGuideScrollVar(section: number) {
  serviceGuideScrollVar(section);
}

/** Set when the user acknowledges a promotional popup. Written, but no screen reads them yet. */
export const isNoticeViewVar = makeVar(false);
export const saveCancleRevengeShoppingVar = makeVar(false);
