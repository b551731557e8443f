import { useQuery } from "@apollo/client/react";
import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  USER_AGREE_BRAND_PAY_FOR_TERMS,
  USER_AGREE_BRAND_PAY_TERMS,
  USER_LIST_SELLER_CERTIFICATION_AGREEMENTS,
} from "@/api/graphql/documents/brandPay";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { rememberUser, updateUser } from "@/state/user/session";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

export type Term = NonNullable<
  ResultOf<typeof USER_LIST_SELLER_CERTIFICATION_AGREEMENTS>["userListSellerCertificationAgreements"]
>[number];

const FAILED = "약관 동의에 실패했습니다. 잠시 후 다시 시도해주세요.";

/** Stores the time of the agreement last, because later screens skip the terms if it exists. */
async function agreeTo(terms: Term[]) {
  const isSameUser = rememberUser();
  const agreementIds = terms.flatMap(({ id }) => id || []);
  await graphqlClient.mutate({
    mutation: USER_AGREE_BRAND_PAY_FOR_TERMS,
    variables: { agreeSellerCertificationAgreementsArgs: { agreementIds } },
  });
  if (!isSameUser()) return;
  isUserAgreedBrandPayTermsVar(true);

  const stored = await graphqlClient.mutate({ mutation: USER_AGREE_BRAND_PAY_TERMS }).catch(() => undefined);
  const userAgreedBrandPayTermsAt = stored?.data?.userAgreeBrandPayTerms?.userAgreedBrandPayTermsAt;
  if (isSameUser() && userAgreedBrandPayTermsAt) updateUser({ userAgreedBrandPayTermsAt });
}

/** Loads the open brand-pay terms. `agree` accepts all of them. `onAgreed` runs only if the sheet is still open then. */
export function useTermsAgreement(onAgreed: () => void) {
  const isOpen = useIsLayerOpen();
  const { data, loading, refetch } = useQuery(USER_LIST_SELLER_CERTIFICATION_AGREEMENTS, {
    fetchPolicy: "network-only",
  });
  const terms = data?.userListSellerCertificationAgreements ?? [];

  const [agree, isSending] = useSendOnce(async () => {
    if (loading) return;
    try {
      // If the terms could not be loaded, the press loads them again, because the user must see them first.
      if (!data) return void (await refetch());
      await agreeTo(terms);
      if (isOpen()) onAgreed();
    } catch (error) {
      showFailureToast(error, FAILED);
    }
  });

  const reload = () => refetch().catch(() => undefined);
  return { list: { terms, hasFailed: !loading && !data, reload }, isWaiting: loading || isSending, agree };
}
