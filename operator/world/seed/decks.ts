import type { Block, Deck } from "../decks";
import { DAY } from "../durations";
import type { Gallery } from "../gallery";
import { categoryId } from "../kinds";
import { createBannerFactory } from "./banners";

const ATTENDANCE = "vesk://attendance-campaigns/AC0000000001";

/** A deck whose blocks have no ids yet. */
type Draft = Omit<Deck, "blocks"> & { blocks: WithoutId<Block>[] };
type WithoutId<B> = B extends Block ? Omit<B, "id"> : never;

export function seedDecks(gallery: Gallery, now: number): Deck[] {
  const { poster, attendancePoster, banner, card, shortcut } = createBannerFactory(gallery);

  const home: Draft[] = [
    {
      id: "DK0000000001",
      name: "추천",
      nameTag: "home_recommend",
      kind: "home",
      isMain: true,
      blocks: [
        {
          type: "slider",
          height: 0.9,
          banners: [
            banner("vesk://decks/DK0000000101", "다시 드는 가방", "검수를 마친 브라운 백", ["TOTE", "BROWN"], 90),
            banner("vesk://decks/DK0000000102", "첫 명품백 고르기", "오래 들 하나", ["SHOULDER", "BLACK"], 90),
            banner("vesk://decks/DK0000000103", "시간이 만든 가치", "시계 모음", ["WRIST_WATCH", "GOLD"], 90),
            banner("decks%2FDK0000000105", "가볍게 떠나는 날", "여행 가방과 신발", ["LUGGAGE", "RED"], 90),
          ],
        },
        {
          type: "shortcuts",
          banners: [
            shortcut("출석체크", "calendar", ATTENDANCE),
            shortcut("럭키드로우", "gift", "vesk://lucky-draw-campaign"),
            shortcut("쿠폰함", "ticket", "vesk://my-page/coupons"),
            shortcut("판매자 등급", "crown", "vesk://vesk-level"),
            shortcut("이용방법", "guide", "vesk://how-to-use"),
          ],
        },
        {
          type: "items",
          title: "최근 본 상품",
          grid: { columns: 0, rows: 1, query: {}, order: "ENTRUST", isRecentlyViewed: true },
        },
        {
          type: "items",
          title: "지금 많이 보는 상품",
          deepLink: "vesk://search",
          grid: { columns: 0, rows: 1, query: {}, order: "VIEW_COUNT", isEndless: true },
        },
        {
          type: "dividedBanners",
          background: "#f6f4f0",
          banners: [
            card("vesk://designers/DGCHANEL0001", "CHANEL", "시간이 지나도 샤넬", ["SHOULDER", "BLACK"]),
            card("vesk://designers/DGHERMES0001", "HERMES", "손끝에서 나온 가방", ["TOTE", "ORANGE"]),
            card("vesk://designers/DGDIOR000001", "DIOR", "파리의 회색", ["TOTE", "GRAY"]),
            card("vesk://designers/DGGUCCI00001", "GUCCI", "매일 신는 로퍼", ["LOAFER", "BROWN"]),
          ],
        },
        { type: "items", title: "오늘의 발견", grid: { columns: 3, rows: 2, query: {}, order: "ENTRUST" } },
        {
          type: "image",
          image: poster("맡기면 끝", "촬영부터 배송까지 위탁 판매", ["LUGGAGE", "SILVER"], 32),
          deepLink: "vesk://didirerud",
        },
        {
          type: "items",
          title: "할인 중인 상품",
          grid: { columns: 0, rows: 2, query: {}, order: "DISCOUNT_PERCENTAGE" },
        },
        {
          type: "items",
          title: "방금 올라온 상품",
          grid: { columns: 2, rows: 0, query: {}, order: "CREATED_AT", hasFilter: true },
        },
      ],
    },
    {
      id: "DK0000000002",
      name: "가방",
      nameTag: "home_bag",
      kind: "home",
      highlightAt: now - DAY,
      blocks: [
        {
          type: "items",
          title: "오늘의 숄더백",
          grid: { columns: 0, rows: 1, query: { categoryIds: [categoryId("SHOULDER")] }, order: "FOLLOW_COUNT" },
        },
        {
          type: "items",
          title: "모든 가방",
          grid: {
            columns: 3,
            rows: 0,
            query: { categoryIds: [categoryId("BAG")] },
            order: "CREATED_AT",
            hasFilter: true,
          },
        },
      ],
    },
    {
      id: "DK0000000003",
      name: "신발",
      nameTag: "home_shoes",
      kind: "home",
      blocks: [
        {
          type: "items",
          grid: {
            columns: 2,
            rows: 0,
            query: { categoryIds: [categoryId("SHOES")] },
            order: "CREATED_AT",
            hasFilter: true,
          },
        },
      ],
    },
    {
      id: "DK0000000005",
      name: "시계·주얼리",
      nameTag: "home_watch_jewelry",
      kind: "home",
      blocks: [
        {
          type: "slider",
          height: 0.6,
          banners: [
            banner("vesk://decks/DK0000000103", "시간이 만든 가치", "시계 모음", ["WRIST_WATCH", "SILVER"], 60),
          ],
        },
        { type: "headline", text: "작아서 더 오래 남는 것" },
        {
          type: "items",
          title: "손목 위의 시간",
          grid: { columns: 0, rows: 2, query: { categoryIds: [categoryId("WATCH")] }, order: "FOLLOW_COUNT" },
        },
        {
          type: "items",
          title: "매일의 주얼리",
          grid: { columns: 3, rows: 2, query: { categoryIds: [categoryId("JEWELRY")] }, order: "VIEW_COUNT" },
        },
        { type: "link", deepLink: "vesk://decks/DK0000000103" },
        {
          type: "webSlider",
          banners: [card("vesk://decks/DK0000000103", "시계 모음", "웹에서만", ["WRIST_WATCH", "GOLD"])],
        },
      ],
    },
    {
      id: "DK0000000006",
      name: "룩북",
      nameTag: "home_lookbook",
      kind: "home",
      blocks: [
        {
          type: "image",
          image: poster("오늘의 차림", "회원들의 스타일 보기", ["COAT", "BEIGE"], 60),
          deepLink: "vesk://styles",
        },
        { type: "headline", text: "옷 한 벌에 스카프 하나" },
        {
          type: "items",
          title: "먼저 고르는 옷",
          grid: { columns: 0, rows: 1, query: { categoryIds: [categoryId("CLOTHES")] }, order: "FOLLOW_COUNT" },
        },
        {
          type: "image",
          image: poster("VESK Boutique", "팝업스토어의 상품을 앱에서", ["TOTE", "ORANGE"], 32),
          deepLink: "vesk://vesk-page/landing/popup-store",
        },
        {
          type: "items",
          title: "마지막에 더하는 것",
          grid: { columns: 2, rows: 0, query: { categoryIds: [categoryId("ACCESSORY")] }, order: "VIEW_COUNT" },
        },
      ],
    },
    {
      id: "DK0000000004",
      name: "이벤트",
      nameTag: "home_event",
      kind: "home",
      deepLink: ATTENDANCE,
      highlightAt: now,
      blocks: [],
    },
  ];

  const campaigns: Draft[] = [
    {
      id: "DK0000000101",
      name: "다시 드는 가방",
      nameTag: "campaign_brown_bags",
      kind: "campaign",
      blocks: [
        { type: "image", image: poster("다시 드는 가방", "갈색이 좋아지는 계절", ["TOTE", "BROWN"], 80) },
        {
          type: "items",
          title: "브라운 가방",
          grid: {
            columns: 2,
            rows: 0,
            query: { keywords: ["브라운"], categoryIds: [categoryId("BAG")] },
            order: "VIEW_COUNT",
            hasFilter: true,
          },
        },
      ],
    },
    {
      id: "DK0000000102",
      name: "첫 명품백 고르기",
      nameTag: "campaign_first_bag",
      kind: "campaign",
      blocks: [
        { type: "image", image: poster("첫 명품백 고르기", "오래 들 하나", ["SHOULDER", "BLACK"], 80) },
        {
          type: "items",
          grid: {
            columns: 2,
            rows: 0,
            query: { categoryIds: [categoryId("BAG")] },
            order: "PRICE_AMOUNT",
            hasFilter: true,
          },
        },
      ],
    },
    {
      id: "DK0000000103",
      name: "시간이 만든 가치",
      nameTag: "campaign_watches",
      kind: "campaign",
      blocks: [
        { type: "image", image: poster("시간이 만든 가치", "시계 모음", ["WRIST_WATCH", "GOLD"], 80) },
        {
          type: "items",
          grid: { columns: 3, rows: 0, query: { categoryIds: [categoryId("WATCH")] }, order: "VIEW_COUNT" },
        },
      ],
    },
    {
      id: "DK0000000104",
      name: "3일 출석 체크",
      nameTag: "attendance_3_days",
      kind: "campaign",
      blocks: [
        { type: "image", image: attendancePoster("3일 출석 체크", "매일 들르기만 해도 1,000P", ["TOTE", "RED"]) },
        { type: "items", title: "오늘의 상품", grid: { columns: 2, rows: 0, query: {}, order: "CREATED_AT" } },
      ],
    },
    {
      id: "DK0000000105",
      name: "가볍게 떠나는 날",
      nameTag: "campaign_travel",
      kind: "campaign",
      blocks: [
        {
          type: "slider",
          height: 0.6,
          banners: [
            banner("vesk://designers/DGLOUISVUI01", "짐은 가볍게", "여행 가방", ["LUGGAGE", "RED"], 60),
            banner("vesk://designers/DGGUCCI00001", "걸음은 편하게", "스니커즈", ["SNEAKERS", "WHITE"], 60),
          ],
        },
        {
          type: "items",
          title: "루이비통으로 떠나기",
          grid: { columns: 2, rows: 0, query: { designerIds: ["DGLOUISVUI01"] }, order: "VIEW_COUNT", hasFilter: true },
        },
      ],
    },
  ];

  return [...home, ...campaigns].map((deck) => ({
    ...deck,
    blocks: deck.blocks.map((block, index) => ({ ...block, id: `${deck.id}_${index + 1}` })),
  }));
}
