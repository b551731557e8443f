/** How far the items of a block have come. */
export const DataState = {
  INITIALIZED: "INITIALIZED",
  /** Items are shown, and more may follow. */
  IDLE: "IDLE",
  INITIAL_LOADING: "INITIAL_LOADING",
  MORE_LOADING: "MORE_LOADING",
  END_REACHED: "END_REACHED",
} as const;
export type DataState = (typeof DataState)[keyof typeof DataState];
