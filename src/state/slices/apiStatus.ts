export const EnumThunkApiStatus = {
  StandBy: "StandBy",
  Fulfilled: "Fulfilled",
  Pending: "Pending",
  Rejected: "Rejected",
  MoreLoading: "MoreLoading",
} as const;
export type EnumThunkApiStatus = (typeof EnumThunkApiStatus)[keyof typeof EnumThunkApiStatus];
