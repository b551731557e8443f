/** Reserved for bank sheets, which have no content yet. */
export const EnumBottomModalCategory2 = { Bank1: "Bank1", Bank2: "Bank2" } as const;
