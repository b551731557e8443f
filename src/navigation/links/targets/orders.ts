import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE_DEEPLINK, SELLER_GET_PURCHASE_DEEPLINK } from "@/navigation/links/documents";
import { moveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { getSegment, type Target } from "@/navigation/links/target";
import { userVar } from "@/state/user/session";

/** Opens an order for its seller or its buyer. Does nothing for other users. */
export const order: Target = async (link, app) => {
  const userId = userVar()?.id;
  if (!userId) return;

  const isStillInFront = app.watchScreen();
  const purchaseId = getSegment(link, 2);
  try {
    const sold = await readAsSeller(purchaseId);
    if (sold) {
      if (sold.item?.seller?.id === userId && isStillInFront()) await moveToSellInfoPage(purchaseId, app);
      return;
    }
    const bought = await readAsBuyer(purchaseId);
    if (bought?.buyer?.id === userId && isStillInFront()) app.navigate("ScreenBuyInfo", { purchaseId });
  } catch {
    // Does nothing if the order cannot be read.
  }
};

async function readAsSeller(purchaseId: string) {
  const read = graphqlClient.query({ query: SELLER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return (await read.catch(() => undefined))?.data?.sellerGetPurchase;
}

async function readAsBuyer(purchaseId: string) {
  const { data } = await graphqlClient.query({ query: BUYER_GET_PURCHASE_DEEPLINK, variables: { purchaseId } });
  return data?.buyerGetPurchase;
}
