import { pick } from "../pick";
import type { Rows } from "../table";

export const rows: Rows = {
  routes: {
    ScreenMyAddress: { shows: ({ shop, me }) => new RegExp(pick(shop.accounts.need(me).addresses).name) },
    MyAccount: { as: "seller", shows: "판매 정산 계좌" },
  },
  bottomModals: {
    AddressAdd: { shows: /주소/ },
    AddressOption: { over: "ScreenMyAddress", taps: [/더보기|메뉴/], shows: "주소 수정하기" },
    AddressModify: { over: "ScreenMyAddress", taps: [/더보기|메뉴/, "주소 수정하기"], shows: "주소 수정" },
    AccountAdd: { shows: "정산 계좌 등록", use: ({ phone }) => phone.type("- 없이 입력하세요.", "110123456789") },
    AccountOption: { over: "MyAccount", taps: [/더보기|메뉴/], shows: "삭제하기" },
  },
};
