import { makeVar } from "@apollo/client/cache";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPSERT_ITEM_COMMISSION_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { USER_GET_ITEM_COMMISSION_RESULT_WITHOUT_FIRST_SELLER } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { AFRESH } from "@/features/selling/saving/draftRequests";
import { type Draft, handleUpdateSellingItem, uploadSellingItemVar } from "@/state/selling/draft";

export interface CommissionResult {
  itemPriceAmount: number;
  /** Per cent. */
  commissionRate: number;
  /** Before any discount. */
  commissionAmount: number;
  discountCommissionAmount?: number | null;
  /** Not zero while an event runs. */
  discountCommissionRate?: number | null;
  discountCommissionTitle?: string | null;
  discountCommissionDescription?: string | null;
  willBeSettlementAmount: number;
}

const defaultCommissionResult: CommissionResult = {
  itemPriceAmount: 0,
  commissionRate: 0,
  commissionAmount: 0,
  willBeSettlementAmount: 0,
};

/** What the seller can expect for the draft at its price, the benefit of a first sale left aside. */
export const commissionResultVar = makeVar(defaultCommissionResult);

let questions = 0;

function handleUpdateCommissionResult(fields?: Partial<CommissionResult> | null) {
  commissionResultVar({ ...commissionResultVar(), ...fields });
}

export function handleClearCommissionResult() {
  questions += 1;
  commissionResultVar(defaultCommissionResult);
}

/** All that the fee depends on. */
export const commissionInputOf = (draft: Draft) => ({
  categoryId: draft.category?.id ?? "",
  designerId: draft.designers?.[0]?.id ?? "",
  itemId: draft.id ?? "",
  priceAmount: draft.price ?? 0,
  productId: draft.product?.id ?? "",
});

/** Only the latest question is answered. After a failure the figures stay. */
export async function estimateSettlement(sellerWillBeItemCommissionInput: ReturnType<typeof commissionInputOf>) {
  const own = ++questions;
  try {
    const { data } = await graphqlClient.query({
      query: USER_GET_ITEM_COMMISSION_RESULT_WITHOUT_FIRST_SELLER,
      variables: { sellerWillBeItemCommissionInput },
      ...AFRESH,
    });
    if (own === questions) handleUpdateCommissionResult(data?.userGetItemCommissionResultWithOutFirstSeller);
  } catch (error) {
    sendError(EnumResolverName.userGetItemCommissionResult, error);
  }
}

/** Has the server fix the item's fee. Whether it did. */
export async function upsertItemCommission(draft: Draft): Promise<boolean> {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: SELLER_UPSERT_ITEM_COMMISSION_UPLOAD,
      variables: { selleUpsertItemCommissionInput: commissionInputOf(draft) },
      fetchPolicy: "network-only",
    });
    const willBeSettlementAmount = data?.sellerUpsertItemCommission.willBeSettlementAmount;
    if (uploadSellingItemVar()?.id === draft.id) handleUpdateSellingItem({ willBeSettlementAmount });
    return true;
  } catch (error) {
    sendError(EnumResolverName.sellerUpsertItemCommission, error);
    return false;
  }
}
