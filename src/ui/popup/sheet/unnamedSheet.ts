/**
 * The library would announce its sheet as one slider with an English name, which hides the content from VoiceOver. The
 * layer around it has the name and the role.
 */
export const unnamedSheet = { accessible: false, accessibilityLabel: "", accessibilityRole: "none" } as const;
