/** The loading state of a block's items. */
export const DataState = {
  INITIALIZED: "INITIALIZED",
  /** Items are shown, and there are more pages. */
  IDLE: "IDLE",
  INITIAL_LOADING: "INITIAL_LOADING",
  MORE_LOADING: "MORE_LOADING",
  END_REACHED: "END_REACHED",
} as const;
export type DataState = (typeof DataState)[keyof typeof DataState];
