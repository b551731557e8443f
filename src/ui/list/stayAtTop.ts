/** For `maintainVisibleContentPosition`: left to itself, a FlashList scrolls what is added at its top out of sight. */
export const STAY_AT_TOP = { disabled: true };
