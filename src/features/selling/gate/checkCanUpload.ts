import type { FetchPolicy } from "@apollo/client";
import graphqlClient from "@/api/graphql/client";
import {
  USER_CHECK_BRANDPAY_FOR_UPLOAD,
  USER_LIST_SELLER_CERTIFICATION_AGREEMENTS_FOR_UPLOAD,
} from "@/api/graphql/documents/certification";
import { IS_USER_PENALIZED } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { type ClosePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { sendOnce } from "@/ui/timing/sendOnce";

interface CheckOptions {
  /** Whether the seller still waits for the result. */
  isStillInFront: () => boolean;
  penaltyPolicy: FetchPolicy;
  /** Opens the page that registers a card or a bank account. */
  registerMethod: () => void;
  /** Opens the terms that the seller must agree to before registering. */
  askForTerms: () => void;
}

// A failed check does not block the seller, because the server checks again on upload.
async function owesPenalty(fetchPolicy: FetchPolicy): Promise<boolean> {
  const answer = await graphqlClient.query({ query: IS_USER_PENALIZED, fetchPolicy }).catch(() => undefined);
  return Boolean(answer?.data?.userListPenaltiesInPendingStatus?.length);
}

async function lacksPayMethod(): Promise<boolean> {
  try {
    const { data } = await graphqlClient.query({ query: USER_CHECK_BRANDPAY_FOR_UPLOAD, fetchPolicy: "no-cache" });
    return data?.userListBrandPayMethods?.length === 0;
  } catch (error) {
    // 404: the payment service does not know this customer.
    return error instanceof Error && error.message.includes("404");
  }
}

async function startRegistration({ registerMethod, askForTerms }: CheckOptions, close: ClosePopup) {
  try {
    const { data } = await graphqlClient.query({
      query: USER_LIST_SELLER_CERTIFICATION_AGREEMENTS_FOR_UPLOAD,
      fetchPolicy: "network-only",
    });
    // The seller may have pressed "취소" during the request.
    if (!close()) return;
    if (data?.userListSellerCertificationAgreements?.length) askForTerms();
    else registerMethod();
  } catch (error) {
    if (close()) showFailureToast(error);
    sendError(EnumResolverName.userListSellerCertificationAgreements, error);
  }
}

/**
 * Resolves to true if the seller owes no penalty and has a payment method from which one could be collected.
 * Otherwise opens a popup that explains the problem. Resolves to false without a popup if the seller has gone on.
 */
export async function checkCanUpload(options: CheckOptions): Promise<boolean> {
  const isPenaltyOpen = await owesPenalty(options.penaltyPolicy);
  const needsMethod = !isPenaltyOpen && (await lacksPayMethod());
  if (!options.isStillInFront()) return false;

  if (isPenaltyOpen) {
    showMessagePopup(
      "",
      "페널티 결제가 완료되지 않아\n판매글 작성이 불가한 상태입니다.\nVESK페이 결제수단을 확인해주세요.",
    );
    return false;
  }
  if (!needsMethod) return true;
  openPopup({
    open: true,
    category: EnumPopupCategory.Cancel,
    title: "",
    subTitle: "판매글을 업로드하기 위해 최소 하나의\nVESK페이 결제수단 등록이 필요합니다.",
    okText: "VESK페이 등록",
    action: sendOnce((close: ClosePopup) => startRegistration(options, close)),
  });
  return false;
}
