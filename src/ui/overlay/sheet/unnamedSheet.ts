/**
 * Removes the library's accessibility props, because they make VoiceOver treat the whole sheet as a slider with an
 * English name. The surrounding layer has its own label and role.
 */
export const unnamedSheet = { accessible: false, accessibilityLabel: "", accessibilityRole: "none" } as const;
