/** The outline of the app's initial, in a square of 100. */
export const initial = "M14 20H44V22.5H37.5L55.5 68 73 22.5H65V20H89V22.5H77L54 82H50L23 22.5H14Z";
