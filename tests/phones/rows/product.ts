import { expect } from "@playwright/test";
import { INSETS, WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

const ITEM = "IT0000000027";
const ownItemMenu = (shows: string) => ({ as: "seller", params: { value: "IT0000000001" }, shows }) as const;

/** Checks that the tooltip opens directly below its icon. */
async function openTooltip({ phone }: Scene) {
  const sign = phone.edgesOf(await phone.find("도움말"));
  await phone.tap("도움말");
  const bubble = await phone.waitUntil(() => phone.views.find(({ props }) => props.role === "tooltip"), "the bubble");
  expect(phone.edgesOf(bubble).top - sign.bottom).toBe(8);
  await phone.tap("도움말 닫기");
  await phone.scroll("판매자 정보");
}

export const rows: Rows = {
  routes: {
    ScreenProductDetail: { params: { id: ITEM }, shows: "판매자 정보", interact: openTooltip },
  },
  bottomModals: {
    OrderType: { openedFrom: "ScreenProductDetail", taps: ["구매하기"], shows: "택배거래" },
    OrderTypeDidirerud: { openedFrom: "ScreenProductDetail", shows: "바로배송으로 거래가 진행됩니다." },
    OrderTypeOnlyInspection: { openedFrom: "ScreenProductDetail", shows: "검수 거래로 진행됩니다." },
    Installment: { shows: "무이자 할부 카드" },
    ExternalItem: { shows: "확인하였습니다" },
    DirectTransactionInfo: { shows: "직거래 옵션이란?" },
    PenaltyGuide: { shows: /페널티|패널티/ },
    LoginModal: { as: "visitor", shows: /네이버/ },
    DropdownBottomSheet: {
      prepare: ({ phone }) =>
        phone
          .module<typeof import("@/ui/overlay/dropdown/dropdown")>("@/ui/overlay/dropdown/dropdown")
          .handleOpenDropdown(phone.device.copyToApp([{ label: "신한은행" }])),
      shows: "신한은행",
      backKey: { isNotTriedBecause: "no screen opens it, and the same options are also open in their own sheet" },
    },
  },
  stackedSheets: {
    ConditionSelect: { params: { viewOnly: true }, shows: "상품 등급" },
    MonthYearPicker: { shows: "1월" },
    ItemsDelete: { as: "seller", shows: "모두 삭제하기" },
    ItemEdit: {
      ...ownItemMenu("판매글 수정하기"),
      async interact({ phone }) {
        expect(await phone.bottomOf("삭제하기")).toBeLessThanOrEqual(WINDOW.height - INSETS.bottom);
      },
    },
    ItemEditCompanyMemberSeller: ownItemMenu("누끼 제보하기"),
    ItemEditCompanyMemberBuyer: { params: { value: ITEM }, shows: "누끼 제보하기" },
    ItemDelete: ownItemMenu("삭제하기"),
    UserReport: { params: { value: ITEM }, shows: "차단하기" },
    OradelCafe: { as: "seller", shows: "게시판 선택하기" },
    PenaltyGuide: { shows: /페널티|패널티/ },
    Login: { as: "visitor", taps: ["나의베스크"], shows: /네이버/ },
  },
};
