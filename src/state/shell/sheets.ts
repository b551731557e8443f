import { makeVar } from "@apollo/client/cache";

export const EnumOperatedLocation = { Chat: "chat", Detail: "detail", My: "my" } as const;
export type EnumOperatedLocation = (typeof EnumOperatedLocation)[keyof typeof EnumOperatedLocation];

/** Where the open item sheet was asked for: only that screen acts on its answer. */
export const operatedLocationVar = makeVar<EnumOperatedLocation | null>(null);

/** Further lines of the sheet that explains the purchase fee. */
export const bottomModalDataVar = makeVar<string[] | null>(null);

/** The section at which the service guide opens. */
export const serviceGuideScrollVar = makeVar(0);

export function handleServiceGuideScrollVar(section: number) {
  serviceGuideScrollVar(section);
}

/** The promotional pictures were acknowledged in this run. */
export const isNoticeViewVar = makeVar(false);
export const saveCancleRevengeShoppingVar = makeVar(false);
