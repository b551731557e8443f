import type { Purchase } from "@/state/buying/checkout";

export type StatementLink = "페널티 정책" | "검수 기준";

export interface Statement {
  title: string;
  /** The text, or the text before a link, the link and the text after it. */
  description: [text: string] | [before: string, link: StatementLink, after: string];
}

const SETTLED_ON_CONFIRMATION = "구매 확정이 완료되어야 판매자에게 대금이 정산됩니다. ";

const deliveryStatements: Statement[] = [
  {
    title: "[안전 결제하기]를 누르면 바로 결제가 진행되며, 배송 시작 후에는 주문 취소가 불가합니다.",
    description: [
      "배송 접수 전 취소는 구매 후 5분 이내로만 가능하며(직거래 제외), 이후 취소를 위해서는 판매자와의 협의 후 증빙을 고객센터에 제출해주셔야 합니다. 취소 시에는 ",
      "페널티 정책",
      "에 따라 페널티 금액이 발생되며, 해당 금액은 판매자에게 포인트로 지급됩니다.",
    ],
  },
  { title: "배송 완료 48시간 후 자동으로 구매확정 됩니다.", description: [SETTLED_ON_CONFIRMATION] },
];

const statementsByType: Record<NonNullable<Purchase["transactionType"]>, Statement[]> = {
  INSPECTION: [
    ...deliveryStatements,
    {
      title: "판매글과 사진에 언급된 내용으로는 환불 및 반품이 불가합니다.",
      description: [
        "판매글에 언급된 내용에 따른 거래 취소는 불가능합니다. 매장에서 상품 구매시에도 보일 수 있는 사항 등은 상태 이상으로 분류하지 않습니다. 또한 검수에 합격한 상품은 환불 사유가 될 수 없습니다. 상세한 내용은 ",
        "검수 기준",
        "을 확인해주세요. ",
      ],
    },
  ],
  DELIVERY: [
    ...deliveryStatements,
    {
      title: "일반거래는 판매자와 협의 없이 환불 및 반품이 불가합니다.",
      description: [
        "판매글 내 언급된 내용은 거래 취소 사유가 될 수 없습니다. 판매글과 사진을 꼼꼼히 확인해주세요. 상품에 대한 전문가의 확인을 원하는 경우 검수 거래를 이용해주세요.",
      ],
    },
  ],
  DIRECT: [
    {
      title: "[안전 결제하기]를 누르면 바로 결제가 진행되며, 주문 취소가 불가합니다.",
      description: [
        "주문 취소를 위해서는 판매자와 협의 후 증빙을 고객센터에 제출하셔야 합니다. 취소시에는 ",
        "페널티 정책",
        "이 적용되며, 해당 금액은 판매자에게 포인트로 지급됩니다.",
      ],
    },
    { title: "반드시 현장에서 구매 확정을 진행해주세요.", description: [SETTLED_ON_CONFIRMATION] },
    {
      title: "직거래 현장에서 상품을 꼼꼼하게 확인하세요.",
      description: [
        "직거래 현장에서 상품을 받고 구매확정을 한 이후에는 거래 취소가 불가합니다. 상품에 대한 꼼꼼한 확인을 원하는 경우 검수 거래를 이용해주세요.",
      ],
    },
  ],
};

export function statementsFor({ item, transactionType }: Purchase): Statement[] {
  const type = item.isConsignment ? "INSPECTION" : (transactionType ?? "DELIVERY");
  // The server may send a type that this version does not know.
  return statementsByType[type] ?? statementsByType.DELIVERY;
}
