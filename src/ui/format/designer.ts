type Designers = readonly { name?: string | null }[] | null | undefined;

/** An item goes by the first of its brands. */
export const getDesignerName = (designers: Designers) => designers?.[0]?.name ?? "";
