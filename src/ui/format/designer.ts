type Designers = readonly { name?: string | null }[] | null | undefined;

/** Returns the name of the first designer. */
export const getDesignerName = (designers: Designers) => designers?.[0]?.name ?? "";
