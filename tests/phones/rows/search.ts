import type { Rows } from "../table";

export const rows: Rows = {
  routes: {
    SearchScreen: { taps: ["검색"], shows: /^브랜드명/ },
    SearchRelatedScreen: { taps: [/^브랜드명/], shows: "검색어" },
    ScreenLineUpSearch: { shows: "카테고리" },
  },
  filterSheets: {
    FilterBottomSheet: {
      openedFrom: "SearchRelatedScreen",
      async prepare({ phone }) {
        await phone.type("검색어", "샤넬");
        await phone.pressReturn("검색어");
      },
      taps: ["상품 등급"],
      shows: "상태 최상",
      tapsAgain: ["상품 등급"],
    },
  },
};
