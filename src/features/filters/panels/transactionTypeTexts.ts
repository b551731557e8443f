/** The titles and descriptions of the transaction types in the filters. */
export const transactionTypeTexts = {
  DELIVERY: {
    title: "택배 거래",
    lines: ["일반거래, 검수거래 선택 가능", "판매자가 일반 택배를 통해 상품 발송"],
  },
  DIRECT: {
    title: "택배 거래 + 직거래",
    lines: [
      "일반거래, 검수거래, 직거래 선택 가능",
      "직거래는 판매자와 구매자가 채팅으로 약속을 잡고, 오프라인으로 거래 가능한 옵션",
    ],
  },
  CONSIGNMENT: {
    title: "검수 완료 후 바로 배송",
    lines: ["베스크랩에서 검수 완료된 상품을 택배로 발송", "오후 3시전 결제시 당일 출고"],
  },
} as const;
