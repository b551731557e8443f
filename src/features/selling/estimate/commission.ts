import { makeVar } from "@apollo/client/cache";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPSERT_ITEM_COMMISSION_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { USER_GET_ITEM_COMMISSION_RESULT_WITHOUT_FIRST_SELLER } from "@/api/graphql/documents/sellingItem";
import { reportAndRethrow, sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { BYPASS_CACHE } from "@/features/selling/saving/draftRequests";
import { type Draft, handleUpdateSellingItem, uploadSellingItemVar } from "@/state/selling/draft";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

export interface CommissionResult {
  itemPriceAmount: number;
  /** In per cent. */
  commissionRate: number;
  /** Before any discount. */
  commissionAmount: number;
  discountCommissionAmount?: number | null;
  /** Not zero during a discount event. */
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

/** The estimated settlement for the draft's price, without the first-sale benefit. */
export const commissionResultVar = makeVar(defaultCommissionResult);

const beginRequest = createLatestCheck();

function handleUpdateCommissionResult(fields?: Partial<CommissionResult> | null) {
  commissionResultVar({ ...commissionResultVar(), ...fields });
}

export function handleClearCommissionResult() {
  // A pending estimate is not applied any more.
  beginRequest();
  commissionResultVar(defaultCommissionResult);
}

/** Everything that the fee depends on. */
export const commissionInputOf = (draft: Draft) => ({
  categoryId: draft.category?.id ?? "",
  designerId: draft.designers?.[0]?.id ?? "",
  itemId: draft.id ?? "",
  priceAmount: draft.price ?? 0,
  productId: draft.product?.id ?? "",
});

/** Applies only the answer to the latest request. Throws after a failure, and keeps the previous estimate. */
export async function estimateSettlement(sellerWillBeItemCommissionInput: ReturnType<typeof commissionInputOf>) {
  const isLatest = beginRequest();
  const { data } = await graphqlClient
    .query({
      query: USER_GET_ITEM_COMMISSION_RESULT_WITHOUT_FIRST_SELLER,
      variables: { sellerWillBeItemCommissionInput },
      ...BYPASS_CACHE,
    })
    .catch(reportAndRethrow(EnumResolverName.userGetItemCommissionResult));
  if (isLatest()) handleUpdateCommissionResult(data?.userGetItemCommissionResultWithOutFirstSeller);
}

/** Sets the item's fee on the server. Resolves to true on success. */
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
