import type { Rows } from "../table";

const PRICE = /^[\d,]+(만 ?)?원$/;
const CHANEL = "DGCHANEL0001";

export const rows: Rows = {
  routes: {
    ScreenItemList: { params: { campaignId: "CS0000000001" }, shows: PRICE },
    ScreenRecentlyItemList: {
      arrange: (shop) => shop.users.getOrThrow("UR0000000001").recentItemIds.unshift("IT0000000027"),
      shows: "최근 본 상품",
    },
    ScreenCurationItemList: { params: { designerIds: [CHANEL], title: "샤넬 모아보기" }, shows: "샤넬 모아보기" },
    ScreenLineup: { params: { lineup: { name: "보이백" } }, shows: "개의 상품" },
    ScreenPopularItemList: { openedFrom: "ScreenBrandEnd", taps: [/^1위/], shows: "상품 등급" },
    ScreenBrandEnd: {
      params: { designerId: CHANEL },
      shows: "실시간 인기 아이템",
      async interact({ phone }) {
        await phone.tap("더보기");
        await phone.tap("닫기");
        await phone.drag(/^\d위/, { x: -200 });
        await phone.scroll("실시간 인기 아이템", 600);
        await phone.type("브랜드 안에서 검색", "보이백");
        await phone.find("이런 상품은 어떠신가요?");
      },
    },
    ScreenSeller: {
      params: { seller: { id: "UR0000000002" } },
      shows: "우수판매자",
      async interact({ phone }) {
        const open = await phone.bottomOf("스타일");
        await phone.scroll("거래완료 안보기", 400);
        if ((await phone.bottomOf("스타일")) >= open) throw new Error("The profile did not collapse");
        await phone.tap("스타일");
      },
    },
  },
  bottomModals: { Report: { openedFrom: "ScreenSeller", taps: ["더보기"], shows: "신고 및 차단하기" } },
  filterSheets: {
    FilterModal: {
      openedFrom: "ScreenItemList",
      taps: ["브랜드"],
      shows: "적용하기",
      async interact({ phone }) {
        await phone.tap("에르메스");
        await (phone.isAndroid ? phone.pressBack() : phone.tap("닫기"));
        await phone.waitUntilGone("적용하기");
        await phone.tap("가격");
        await phone.type("최소금액", "100");
        await phone.tap("가격");
        if (phone.isKeyboardOpen) throw new Error("A tap on the title did not hide the keyboard");
        await phone.tap("적용하기");
        await phone.find("100만원 이상");
      },
    },
  },
};
