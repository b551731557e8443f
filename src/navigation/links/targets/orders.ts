import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE_DEEPLINK, SELLER_GET_PURCHASE_DEEPLINK } from "@/navigation/links/documents";
import { moveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { getSignedInUser } from "@/navigation/links/signInGate";
import { segment, type Target } from "@/navigation/links/target";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** The page of an order, for its seller or its buyer. Whoever is neither stays where they are. */
export const order: Target = async (link, { navigate }) => {
  if (!VeskStorage.getString(VeskStorageIds.AccessToken)) return;
  const user = await getSignedInUser();
  if (!user) return;

  const purchaseId = segment(link, 2);
  try {
    const sold = await readAsSeller(purchaseId);
    if (sold) {
      if (sold.item?.seller?.id === user.id) await moveToSellInfoPage(purchaseId, navigate);
      return;
    }
    const bought = await readAsBuyer(purchaseId);
    if (bought?.buyer?.id === user.id) navigate("ScreenBuyInfo", { purchaseId });
  } catch {
    // An order that cannot be read is not opened.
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
