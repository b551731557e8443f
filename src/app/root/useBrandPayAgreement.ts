import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_SELLER_CERTIFICATION_AGREEMENTS } from "@/api/graphql/documents/brandPay";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/user/session";

/** The server lists the agreements that the user has not accepted yet. Resolves to false without an answer. */
async function hasAgreed(): Promise<boolean> {
  try {
    const query = USER_LIST_SELLER_CERTIFICATION_AGREEMENTS;
    const { data } = await graphqlClient.query({ query, fetchPolicy: "network-only" });
    return data !== undefined && !data.userListSellerCertificationAgreements?.length;
  } catch {
    return false;
  }
}

/** Checks for each user who signs in whether they have accepted the brand pay terms. */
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
