import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_SELLER_CERTIFICATION_AGREEMENTS } from "@/api/graphql/documents/brandPay";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/person/session";

/** The server lists what the person has still to accept. Without an answer, nothing counts as accepted. */
async function hasAgreed(): Promise<boolean> {
  try {
    const query = USER_LIST_SELLER_CERTIFICATION_AGREEMENTS;
    const { data } = await graphqlClient.query({ query, fetchPolicy: "network-only" });
    return data !== undefined && !data.userListSellerCertificationAgreements?.length;
  } catch {
    return false;
  }
}

/** Looks up, for each person who signs in, whether they have accepted the terms of the brand pay. */
export function useBrandPayAgreement() {
  const userId = useReactiveVar(userVar)?.id;

  useEffect(() => {
    if (!userId) {
      isUserAgreedBrandPayTermsVar(false);
      return;
    }
    let isCurrent = true;
    void hasAgreed().then((isAgreed) => {
      if (isCurrent) isUserAgreedBrandPayTermsVar(isAgreed);
    });
    return () => {
      isCurrent = false;
    };
  }, [userId]);
}
