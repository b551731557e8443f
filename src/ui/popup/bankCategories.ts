/** Set aside for sheets about banks. They have no content yet. */
export const EnumBottomModalCategory2 = { Bank1: "Bank1", Bank2: "Bank2" } as const;
