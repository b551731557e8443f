/** No-op: screen readers on phones skip an image without a label. */
export function fixPictureDefaults() {}
