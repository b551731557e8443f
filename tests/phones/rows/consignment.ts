import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { INSETS, WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

const NAME = "수령인의 이름을 입력하세요.";
const AWAITING_PARCEL = "RI0000000001";
const UNSOLD = "RI0000000006";

type Choices = typeof import("@/features/consignment/shipping/choices");

function chooseRequest({ phone }: Scene) {
  phone.module<Choices>("@/features/consignment/shipping/choices").requestedItemIdVar(AWAITING_PARCEL);
}

async function readAndApply({ phone }: Scene) {
  expect(await phone.bottomOf("위탁판매 신청하기")).toBeLessThanOrEqual(WINDOW.height - INSETS.bottom - 20);
  await phone.scroll("이용방법");
  await phone.tap(/위탁 수수료는 얼마인가요/);
  await phone.tap("위탁판매 신청하기");
  await phone.tap("온라인 신청");
  await phone.tap("신청하기");
  await phone.find("/landing/didirerud/registration");
  await phone.waitUntilGone("베스크위탁");
}

async function registerParcel({ phone, shop }: Scene) {
  await phone.tap("택배사를 선택해 주세요");
  await phone.tap("한진택배");
  const atRest = await phone.bottomOf("등록하기");
  await phone.type("-없이 입력해 주세요", "512345678901");
  expect(atRest - (await phone.bottomOf("등록하기"))).toBeGreaterThanOrEqual(KEYBOARD_HEIGHT - INSETS.bottom);
  await phone.tap("등록하기");
  await phone.waitUntilGone("운송장 등록");
  expect(shop.consignments.getOrThrow(AWAITING_PARCEL).parcels).toMatchObject([{ company: "HANJIN" }]);
}

async function registerPickup({ phone, shop, me }: Scene) {
  await phone.tap("상품 수거 주소를 입력해주세요.");
  await phone.tap(findOrThrow(shop.accounts.getOrThrow(me).addresses).name);
  await phone.waitUntilGone("+ 새로 등록하기");
  await phone.tap("모든 약관 내용을 확인하고 동의합니다.");
  await phone.tap("정보 등록하기");
  await phone.find("위탁 / 매입 내역");
  expect(shop.consignments.getOrThrow(AWAITING_PARCEL).parcels).toMatchObject([{ company: "VESK" }]);
}

async function enterAddressOutOfArea({ phone, shop, me }: Scene) {
  const saved = shop.accounts.getOrThrow(me).addresses.length;
  await phone.type(NAME, "한서윤");
  await phone.type("-없이 입력하세요.", "01012345678");
  await phone.type("건물, 아파트, 동/호수 등 상세 주소를 입력하세요.", "2층");
  await phone.tap("주소 검색");
  const search = await phone.webView();
  await search.post({
    zonecode: "63122",
    roadAddress: "제주특별자치도 제주시 문연로 6",
    jibunAddress: "제주특별자치도 제주시 연동 312-1",
    roadAddressEnglish: "6, Munyeon-ro",
    userSelectedType: "R",
  });
  await phone.tap("저장하기");
  await phone.find(/방문 할 수 없는 지역입니다/);
  await phone.tap("확인");
  await phone.find("위탁 / 매입 내역");
  expect(shop.accounts.getOrThrow(me).addresses).toHaveLength(saved);
}

async function renameDefaultAddress({ phone, shop, me }: Scene) {
  await phone.type(NAME, "새 이름");
  await phone.tap("수정하기");
  await phone.waitUntilGone("반송 주소 수정");
  await phone.find("기본 주소");
  expect(shop.accounts.getOrThrow(me).addresses.filter(({ isDefault }) => isDefault)).toMatchObject([
    { name: "새 이름" },
  ]);
}

async function keepSelling({ phone }: Scene) {
  await phone.tap("판매 유지하기");
  await phone.tap("동의하고 판매 유지하기");
  await phone.find("판매가 유지되었습니다.");
  await phone.waitUntilGone("동의하고 판매 유지하기");
  await phone.waitUntilGone("판매 유지하기");
}

async function acceptFirstProposal({ phone }: Scene) {
  await phone.tap("확인");
  await phone.waitUntilGone("베스크랩 보내기");
  // The two days for sending the parcel restart.
  await phone.find(/1일 23시간|2일 00시간/);
}

const addressBook = "ScreenDidiRerudPickupAddress";

export const rows: Rows = {
  routes: {
    ScreenVeskCommission: { shows: "위탁판매 신청하기", interact: readAndApply },
    ScreenDidiRerud: {
      as: "seller",
      // Shows the unsold item at the top of the list.
      arrange: (shop) => {
        shop.consignments.getOrThrow(UNSOLD).createdAt = Date.now();
      },
      shows: "발송 가능시간",
      interact: keepSelling,
    },
    ScreenDidiRerudDeliveryRegistration: {
      openedFrom: "ScreenDidiRerud",
      taps: ["운송장 등록하기"],
      shows: "택배 정보",
      interact: registerParcel,
    },
    ScreenDidiRerudPickupAddress: {
      as: "seller",
      arrange: (shop) => {
        for (const account of shop.accounts.all)
          account.addresses = account.addresses.filter(({ isDefault }) => isDefault);
      },
      params: { return: false },
      shows: "반송 주소",
    },
    ScreenVeskMile: {
      as: "seller",
      prepare: chooseRequest,
      shows: "주요 계약 및 약관 내용",
      interact: registerPickup,
    },
  },
  bottomModals: {
    SelectedDeliveryName: { openedFrom: "ScreenDidiRerud", shows: "CJ대한통운" },
    VeskLab: {
      openedFrom: "ScreenDidiRerud",
      prepare: chooseRequest,
      shows: "착불 택배로 직접 발송",
      interact: acceptFirstProposal,
    },
    CommissionFee: { shows: "3.5%" },
    ReturningAddressRegistration: {
      openedFrom: addressBook,
      taps: ["+ 새로 등록하기"],
      shows: "반송 주소 등록",
      field: NAME,
    },
    SendingAddressRegistration: {
      openedFrom: addressBook,
      shows: "상품 수거 주소 등록",
      field: NAME,
      interact: enterAddressOutOfArea,
    },
    ReturningAddressOption: { openedFrom: addressBook, taps: [/더보기/], shows: "주소 수정하기" },
    ReturningAddressModify: {
      openedFrom: addressBook,
      taps: [/더보기/, "주소 수정하기"],
      shows: "반송 주소 수정",
      field: NAME,
      interact: renameDefaultAddress,
    },
  },
};
