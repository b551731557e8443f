import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE_DEEPLINK, SELLER_GET_PURCHASE_DEEPLINK } from "@/navigation/links/documents";
import type { LinkFollower } from "@/navigation/links/linkFollower";
import { openAfterReading, unlessRefused } from "@/navigation/links/openAfterReading";
import { moveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { getSegment, type Target } from "@/navigation/links/target";
import { userVar } from "@/state/user/session";

/** Opens an order for its seller or its buyer. Does nothing for other users. */
export const order: Target = (link, app) => openAfterReading(() => openOrder(getSegment(link, 2), app), app);

async function openOrder(purchaseId: string, app: LinkFollower) {
  const userId = userVar()?.id;
  const isStillInFront = app.watchScreen();
  const sold = await readAsSeller(purchaseId);
  if (sold) {
    if (sold.item?.seller?.id === userId && isStillInFront()) await moveToSellInfoPage(purchaseId, app);
    return;
  }
  const bought = await readAsBuyer(purchaseId);
  if (bought?.buyer?.id === userId && isStillInFront()) app.navigate("ScreenBuyInfo", { purchaseId });
}

async function readAsSeller(purchaseId: string) {
  const read = graphqlClient.query({ query: SELLER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return (await unlessRefused(read))?.data?.sellerGetPurchase;
}

async function readAsBuyer(purchaseId: string) {
  const read = graphqlClient.query({ query: BUYER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return (await unlessRefused(read))?.data?.buyerGetPurchase;
}
