import { atom } from "jotai";

export const EnumMyLikeTabType = { MyFollow: "MyFollow", MyKeyword: "MyKeyword" } as const;
export type EnumMyLikeTabType = (typeof EnumMyLikeTabType)[keyof typeof EnumMyLikeTabType];

/** The last selected tab of the liked screen. */
export const MyLikeTab = atom<EnumMyLikeTabType>(EnumMyLikeTabType.MyFollow);
