import type { ResultOf } from "gql.tada";
import { useSetAtom } from "jotai";
import { useCallback } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_SELLER_CERTIFICATION } from "@/api/graphql/documents/certification";
import { sendError } from "@/api/graphql/errorReports";
import { getStepWhileCertifying } from "@/features/session/certificationStep";
import {
  CertificationAtom,
  checkOf,
  type HintedCheckKey,
  handleUpdateSellerCertification,
  type SellerCertification,
  sellerCertificationVar,
} from "@/state/person/certification";
import { userVar } from "@/state/person/session";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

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

/** The server knows what is done. Only the phone knows what was begun and left. */
function checksOf(status: Status, before: SellerCertification): SellerCertification {
  const hinted = (key: HintedCheckKey) =>
    checkOf(key, {
      done: status[key],
      error: !status[key] && before[key].error,
      toolTipShown: !status[key] && before[key].toolTipShown,
    });

  return {
    isCheaterChecked: checkOf("isCheaterChecked", {
      done: status.isCheaterChecked,
      error: status.cheaterCheck?.isCheater ?? false,
      networkError: false,
      cheaterUrl: status.cheaterCheck?.url ?? "",
      checking: before.isCheaterChecked.checking,
    }),
    isBrandPayBankRegistered: hinted("isBrandPayBankRegistered"),
    isBrandPayCardRegistered: hinted("isBrandPayCardRegistered"),
    isAddressRegistered: hinted("isAddressRegistered"),
  };
}

async function fetchStatus(userId: string | undefined) {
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

let lastQuestion = 0;

/** Gives the function that brings the checks and the step up to date with the server. */
export function useSellerCertification() {
  const setStep = useSetAtom(CertificationAtom);

  const onUserGetSellerCertification = useCallback(async () => {
    const question = ++lastQuestion;
    const userId = userVar()?.id;
    const status = await fetchStatus(userId);
    // An overtaken answer would take the step back.
    if (!status || question !== lastQuestion || userId !== userVar()?.id) return;
    handleUpdateSellerCertification(checksOf(status, sellerCertificationVar()));
    setStep(getStepWhileCertifying(status));
  }, [setStep]);

  return { onUserGetSellerCertification };
}
