import type { ResultOf } from "gql.tada";
import { useSetAtom } from "jotai";
import { useCallback } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_SELLER_CERTIFICATION } from "@/api/graphql/documents/certification";
import { sendError } from "@/api/graphql/errorReports";
import { getStepWhileCertifying } from "@/features/session/certificationStep";
import {
  CertificationAtom,
  createCheck,
  type HintedCheckKey,
  handleUpdateSellerCertification,
  type SellerCertification,
  sellerCertificationVar,
} from "@/state/user/certification";
import { userVar } from "@/state/user/session";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

type Status = NonNullable<ResultOf<typeof USER_GET_SELLER_CERTIFICATION>["userGetSellerCertification"]>;

const statusIn = [
  "SOLD",
  "SOLD_EXTERNAL",
  "REJECTED",
  "PUBLISHED",
  "PAID",
  "HIDE",
  "DRAFT",
  "FAKE",
  "CONCLUDED",
  "CANCELED",
] as const;

/** Combines both states: the server knows which steps are done, the phone which were started but not finished. */
function mergeChecks(status: Status, before: SellerCertification): SellerCertification {
  const mergeCheck = (key: HintedCheckKey) =>
    createCheck(key, {
      done: status[key],
      error: !status[key] && before[key].error,
      toolTipShown: !status[key] && before[key].toolTipShown,
    });

  return {
    isCheaterChecked: createCheck("isCheaterChecked", {
      done: status.isCheaterChecked,
      error: status.cheaterCheck?.isCheater ?? false,
      networkError: false,
      cheaterUrl: status.cheaterCheck?.url ?? "",
      checking: before.isCheaterChecked.checking,
    }),
    isBrandPayBankRegistered: mergeCheck("isBrandPayBankRegistered"),
    isBrandPayCardRegistered: mergeCheck("isBrandPayCardRegistered"),
    isAddressRegistered: mergeCheck("isAddressRegistered"),
  };
}

export async function fetchStatus(userId: string | undefined) {
  try {
    const { data } = await graphqlClient.query({
      query: USER_GET_SELLER_CERTIFICATION,
      variables: { listSellingItemsArgs: { statusIn: [...statusIn], userId, fromAt: GLOBAL_FROM_AT } },
      fetchPolicy: "no-cache",
      context: { queryDeduplication: false },
    });
    return data?.userGetSellerCertification;
  } catch (error) {
    sendError("userGetSellerCertification", error);
    return undefined;
  }
}

const beginRequest = createLatestCheck();

/** Returns a function that updates the checks and the current step from the server. */
export function useSellerCertification() {
  const setStep = useSetAtom(CertificationAtom);

  const onUserGetSellerCertification = useCallback(async () => {
    const isLatest = beginRequest();
    const userId = userVar()?.id;
    const status = await fetchStatus(userId);
    // Ignores an outdated response, because it would set the step back.
    if (!status || !isLatest() || userId !== userVar()?.id) return;
    handleUpdateSellerCertification(mergeChecks(status, sellerCertificationVar()));
    setStep(getStepWhileCertifying(status));
  }, [setStep]);

  return { onUserGetSellerCertification };
}
