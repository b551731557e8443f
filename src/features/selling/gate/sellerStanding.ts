import type { FetchPolicy } from "@apollo/client";
import graphqlClient from "@/api/graphql/client";
import {
  USER_CHECK_BRANDPAY_FOR_UPLOAD,
  USER_LIST_SELLER_CERTIFICATION_AGREEMENTS_FOR_UPLOAD,
} from "@/api/graphql/documents/certification";
import { IS_USER_PENALIZED } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { toastFailure } from "@/ui/popup/explainFailure";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { sendOnce } from "@/ui/timing/sendOnce";

interface Ways {
  penaltyPolicy: FetchPolicy;
  /** Opens the page on which a card or an account is registered. */
  registerMethod: () => void;
  /** Asks for the terms that must be agreed to before that. */
  askForTerms: () => void;
}

// A question that fails bars nobody: the server has the last word anyway.

async function owesPenalty(fetchPolicy: FetchPolicy): Promise<boolean> {
  const answer = await graphqlClient.query({ query: IS_USER_PENALIZED, fetchPolicy }).catch(() => undefined);
  return Boolean(answer?.data?.userListPenaltiesInPendingStatus?.length);
}

async function lacksPayMethod(): Promise<boolean> {
  try {
    const { data } = await graphqlClient.query({ query: USER_CHECK_BRANDPAY_FOR_UPLOAD, fetchPolicy: "no-cache" });
    return data?.userListBrandPayMethods?.length === 0;
  } catch (error) {
    // The payment service knows no such customer.
    return error instanceof Error && error.message.includes("404");
  }
}

async function leadToRegistration({ registerMethod, askForTerms }: Ways) {
  try {
    const { data } = await graphqlClient.query({
      query: USER_LIST_SELLER_CERTIFICATION_AGREEMENTS_FOR_UPLOAD,
      fetchPolicy: "network-only",
    });
    if (data?.userListSellerCertificationAgreements?.length) askForTerms();
    else registerMethod();
  } catch (error) {
    toastFailure(error);
    sendError(EnumResolverName.userListSellerCertificationAgreements, error);
  } finally {
    closePopup();
  }
}

/** Whether the seller may write: no penalty is owed, and one could be collected. If not, a popup says so. */
export async function mayWrite(ways: Ways): Promise<boolean> {
  if (await owesPenalty(ways.penaltyPolicy)) {
    explainRefusal(
      "",
      "페널티 결제가 완료되지 않아\n판매글 작성이 불가한 상태입니다.\nVESK페이 결제수단을 확인해주세요.",
    );
    return false;
  }
  if (!(await lacksPayMethod())) return true;
  openPopup({
    open: true,
    category: EnumPopupCategory.Cancel,
    title: "",
    subTitle: "판매글을 업로드하기 위해 최소 하나의\nVESK페이 결제수단 등록이 필요합니다.",
    okText: "VESK페이 등록",
    action: sendOnce(() => leadToRegistration(ways)),
  });
  return false;
}
