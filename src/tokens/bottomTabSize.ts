/** Height of the bottom tab bar's content; the device's bottom inset comes on top. */
export const BOTTOM_TAB_HEIGHT = 56;
