export const EnumThunkApiStatus = {
  StandBy: "StandBy",
  Fulfilled: "Fulfilled",
  Pending: "Pending",
  Rejected: "Rejected",
  MoreLoading: "MoreLoading",
} as const;
export type EnumThunkApiStatus = (typeof EnumThunkApiStatus)[keyof typeof EnumThunkApiStatus];

/** What a slice records when the gateway answered, but not with what was asked for. */
export const NO_RESULT = "something wrong";
