import type { Rows } from "../table";

export const rows: Rows = {
  routes: {
    NavigatorStackTabWrapper: { as: "visitor", shows: "지금 많이 보는 상품" },
    NavigatorTabMain: { as: "newcomer", shows: "홈_name" },
    ScreenHome: { shows: /^[\d,]+원$/, use: ({ phone }) => phone.scroll("지금 많이 보는 상품") },
    ScreenStandAlone: { given: { deckId: "DK0000000101" }, shows: /^[\d,]+원$/ },
    ScreenPopupstoreList: { given: { listKey: "popup", listId: "CS0000000001" }, shows: /^[\d,]+원$/ },
  },
};
