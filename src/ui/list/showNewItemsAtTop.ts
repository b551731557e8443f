/**
 * For `maintainVisibleContentPosition`. By default, a FlashList keeps its position, so new items at the top are not
 * visible.
 */
export const SHOW_NEW_ITEMS_AT_TOP = { disabled: true };
