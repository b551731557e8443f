import { atom } from "jotai";

export const EnumMyLikeTabType = { MyFollow: "MyFollow", MyKeyword: "MyKeyword" } as const;
export type EnumMyLikeTabType = (typeof EnumMyLikeTabType)[keyof typeof EnumMyLikeTabType];

/** The liked screen opens on the tab that was chosen last. */
export const MyLikeTab = atom<EnumMyLikeTabType>(EnumMyLikeTabType.MyFollow);
