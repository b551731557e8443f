/** No-op: phones' screen readers skip a picture without a label. */
export function fixPictureDefaults() {}
