import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE_DEEPLINK, SELLER_GET_PURCHASE_DEEPLINK } from "@/navigation/links/documents";
import type { LinkFollower } from "@/navigation/links/linkFollower";
import { explainOtherAccount, openAfterReading, unlessRefused } from "@/navigation/links/openAfterReading";
import { moveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { getSegment, type Target } from "@/navigation/links/target";
import { userVar } from "@/state/user/session";

/** Opens an order for its seller or its buyer. */
export const order: Target = (link, app) => openAfterReading(() => openOrder(getSegment(link, 2), app), app);

async function openOrder(purchaseId: string, app: LinkFollower) {
  const isStillInFront = app.watchScreen();
  const sold = await readAsSeller(purchaseId);
  const isSeller = sold && isUser(sold.item.seller);
  const bought = sold ? undefined : await readAsBuyer(purchaseId);
  const isBuyer = bought && isUser(bought.buyer);
  if (!isStillInFront()) return;
  if (isSeller) await moveToSellInfoPage(purchaseId, app);
  else if (isBuyer) app.navigate("ScreenBuyInfo", { purchaseId });
  else explainOtherAccount();
}

/** Also true without an id, because the server may leave out the person. It refuses the orders of others itself. */
const isUser = (person: { id: string } | null) => !person?.id || person.id === userVar()?.id;

async function readAsSeller(purchaseId: string) {
  const read = graphqlClient.query({ query: SELLER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return (await unlessRefused(read))?.data?.sellerGetPurchase;
}

async function readAsBuyer(purchaseId: string) {
  const read = graphqlClient.query({ query: BUYER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return (await unlessRefused(read))?.data?.buyerGetPurchase;
}
