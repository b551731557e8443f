/**
 * Fixed texts for the statements a seller confirms before an item is sent, held as plain data
 * without logic. The entry for unused items stays outside the array, so whoever builds the check
 * list has to add it when the condition is SS. Ids differ across both, from check-0 to check-4, so
 * the entries can be joined into one list without a clash.
 */
export interface CheckListItem {
  id: string;
  title: string;
  desc: string;
}

/** Only for items in unused condition (SS). */
export const itemUploadSSCondition: CheckListItem = {
  id: "check-0",
  title: "한 번도 사용하지 않은 새상품입니다.",
  desc: "구매 후 실사용이 없는 상품이며, 부속품에 눈에 띄는 하자와 오염이 있는 경우 판매글에 상세히 기재했습니다.",
};

/** The seller confirms these for every item. */
export const itemUploadCheckList: CheckListItem[] = [
  {
    id: "check-1",
    title: "판매 상품의 가격 및 정보가 맞습니다.",
    desc: "상품 가격, 정산 금액, 상품 사진, 사이즈 및 부속품, 구매시기 등 기재한 정보를 모두 확인 했습니다.",
  },
  {
    id: "check-2",
    title: "국내/해외에서 발매한 정품입니다.",
    desc: "가품 직접 판매 또는 판매 시도 시 판매자는 상품 가격의 3배를 보상할 의무가 있으며 모든 민/형사상의 책임을 집니다. 또한 약관에 의거, 회사가 입은 손해를 배상합니다.",
  },
  {
    id: "check-3",
    title: "상품의 모든 하자와 오염이\n판매글과 사진에 명시되어 있습니다.",
    desc: "상품의 가치가 현저히 떨어질 수 있는 하자, 오염 또는 구성품 누락이 판매글과 사진에 명시되어있지 않을 시 구매자는 수령 48시간 내 거래 취소 요청을 할 수 있습니다.",
  },
  {
    id: "check-4",
    title: "구매자 결제 후 48시간(주말, 공휴일 제외)\n내에 선불로 배송을 완료하겠습니다.",
    desc: "결제 48시간(주말, 공휴일 제외) 내에 운송장 정보, 정산 계좌, 반송 주소 입력 후 거래를 승인하지 않을 시 거래는 자동 취소됩니다.",
  },
];
