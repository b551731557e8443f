import type { ComponentType } from "react";
import { ButtonRow } from "@/features/consignment/cards/blocks";
import { CardConfirmDraft } from "@/features/consignment/cards/CardConfirmDraft";
import { CardCsDelivery, FaqButton } from "@/features/consignment/cards/CardCsDelivery";
import { CardExpired } from "@/features/consignment/cards/CardExpired";
import { CardOnSale, CardSettled } from "@/features/consignment/cards/CardHalfSettle";
import { CardPreConfirm } from "@/features/consignment/cards/CardPreConfirm";
import { type BoxKind, boxOf } from "@/features/consignment/rules/boxes";
import type { RequestProps } from "@/features/consignment/service/requestedItem";

const boxes: Record<BoxKind, ComponentType<RequestProps>> = {
  faq: () => (
    <ButtonRow>
      <FaqButton />
    </ButtonRow>
  ),
  preConfirm: CardPreConfirm,
  delivery: CardCsDelivery,
  estimate: CardConfirmDraft,
  settlement: CardOnSale,
  settled: CardSettled,
  expired: CardExpired,
};

/** The lower part of a request's card. */
export function CommissionInfoBox(props: RequestProps) {
  const kind = boxOf(props.commissionItem);
  if (!kind) return null;
  const Box = boxes[kind];
  return <Box {...props} />;
}
