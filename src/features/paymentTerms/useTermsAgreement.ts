import { useQuery } from "@apollo/client/react";
import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  USER_AGREE_BRAND_PAY_FOR_TERMS,
  USER_AGREE_BRAND_PAY_TERMS,
  USER_LIST_SELLER_CERTIFICATION_AGREEMENTS,
} from "@/api/graphql/documents/brandPay";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar, watchPerson } from "@/state/person/session";
import { toastFailure } from "@/ui/popup/explainFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

export type Term = NonNullable<
  ResultOf<typeof USER_LIST_SELLER_CERTIFICATION_AGREEMENTS>["userListSellerCertificationAgreements"]
>[number];

const FAILED = "약관 동의에 실패했습니다. 잠시 후 다시 시도해주세요.";

/** The time of agreement makes later screens skip the question, so it is stored only once the terms are. */
async function agreeTo(terms: Term[]) {
  const isStillHere = watchPerson();
  const agreementIds = terms.flatMap(({ id }) => id || []);
  await graphqlClient.mutate({
    mutation: USER_AGREE_BRAND_PAY_FOR_TERMS,
    variables: { agreeSellerCertificationAgreementsArgs: { agreementIds } },
  });
  if (!isStillHere()) return;
  isUserAgreedBrandPayTermsVar(true);

  const stored = await graphqlClient.mutate({ mutation: USER_AGREE_BRAND_PAY_TERMS }).catch(() => undefined);
  const userAgreedBrandPayTermsAt = stored?.data?.userAgreeBrandPayTerms?.userAgreedBrandPayTermsAt;
  const user = userVar();
  if (user && isStillHere() && userAgreedBrandPayTermsAt) userVar({ ...user, userAgreedBrandPayTermsAt });
}

/** The terms of the brand pay that are still open, and the one press that agrees to them all. */
export function useTermsAgreement(onAgreed: () => void) {
  const { data, loading, refetch } = useQuery(USER_LIST_SELLER_CERTIFICATION_AGREEMENTS, {
    fetchPolicy: "network-only",
  });
  const terms = data?.userListSellerCertificationAgreements ?? [];

  const [agree, isSending] = useSendOnce(async () => {
    if (loading) return;
    try {
      // Nobody agrees to terms that were not shown: after a failed list, the press fetches it again.
      if (!data) return void (await refetch());
      await agreeTo(terms);
      onAgreed();
    } catch (error) {
      toastFailure(error, FAILED);
    }
  });

  const reload = () => refetch().catch(() => undefined);
  return { list: { terms, hasFailed: !loading && !data, reload }, isWaiting: loading || isSending, agree };
}
