import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_SELLER_CERTIFICATION_AGREEMENTS } from "@/api/graphql/documents/brandPay";
import { loadUntilDone } from "@/api/recovery";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { rememberUser, userVar } from "@/state/user/session";

/** The server lists the agreements that the user has not accepted yet. */
async function hasAgreed(): Promise<boolean> {
  const query = USER_LIST_SELLER_CERTIFICATION_AGREEMENTS;
  const { data } = await graphqlClient.query({ query, fetchPolicy: "network-only" });
  return data !== undefined && !data.userListSellerCertificationAgreements?.length;
}

/** Checks for each user who signs in whether they have accepted the brand pay terms. */
export function useBrandPayAgreement() {
  const userId = useReactiveVar(userVar)?.id;

  useEffect(() => {
    isUserAgreedBrandPayTermsVar(false);
    if (!userId) return;
    const isSameUser = rememberUser();
    return loadUntilDone(async () => {
      const isAgreed = await hasAgreed();
      if (isSameUser()) isUserAgreedBrandPayTermsVar(isAgreed);
    });
  }, [userId]);
}
