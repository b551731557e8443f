/** Height of the bottom tab bar without the device's bottom inset. */
export const BOTTOM_TAB_HEIGHT = 56;
