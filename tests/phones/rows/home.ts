import type { Rows } from "../table";

const PRICE = /^[\d,]+원$/;

const firstScreen = { backKey: { doesNothingBecause: "a second press closes the app" } };

export const rows: Rows = {
  routes: {
    NavigatorStackTabWrapper: { as: "visitor", shows: "지금 많이 보는 상품", ...firstScreen },
    NavigatorTabMain: { as: "newcomer", shows: "홈", ...firstScreen },
    ScreenHome: {
      shows: PRICE,
      ...firstScreen,
      interact: ({ phone }) => phone.scroll("지금 많이 보는 상품"),
    },
    ScreenStandAlone: { params: { deckId: "DK0000000101" }, shows: PRICE },
    ScreenPopupstoreList: { params: { listKey: "popup", listId: "CS0000000001" }, shows: PRICE },
    ScreenErrorLoading: {
      arrange(shop) {
        const path = "remote_config/dev/appControllerData/data";
        const notice = { visible: true, title: "점검 중입니다" };
        shop.outside.documents.write(path, {
          ...shop.outside.documents.read(path, shop),
          serviceErrorNotice: { ios: notice, aos: notice },
        });
      },
      shows: "점검 중입니다",
      backKey: { doesNothingBecause: "the shop is closed" },
    },
  },
  wholePopups: { PopupFront: { params: { imageUrl: "banner.jpg", closeBtn: "닫기" }, shows: "자세히 보기" } },
};
