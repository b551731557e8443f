/*
 * Runs single developer actions: GraphQL mutations, a payment check, the store review prompt and
 * requests to a Naver cafe. The mutations and the payment check hand their promise to the caller
 * and show no message here. The cafe requests go through the Naver login first, because they need
 * the access token that it passes to its callback.
 */
import graphqlClient from "@/api/graphql/client";
import { DELETE_BRAND_PAY_AGREEMENT } from "@/api/graphql/documents/brandPay";
import { FB_EXIT_ENTIRE_CHATROOM } from "@/api/graphql/documents/chat";
import { appConfig, buildSettings } from "@/config/appConfig";
import { trialBoard } from "@/features/cafe/cafeSettings";
import { postToCafe, sendToCafe } from "@/features/cafe/postToCafe";
import { checkPayResult } from "@/features/payment/agency/agencyResult";
import { onNaverLogin } from "@/features/signIn/providers";
import { showAlert } from "@/platform/alert";
import { askForReview } from "@/platform/appReview";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const toast = (text: string) => handleOpenToastMessage(text, { position: "bottom", bottomOffset: 96 });

export const leaveAllChatRooms = () => graphqlClient.mutate({ mutation: FB_EXIT_ENTIRE_CHATROOM });
export const deleteBrandPayAgreement = () => graphqlClient.mutate({ mutation: DELETE_BRAND_PAY_AGREEMENT });
/**
 * Checks the fixed payment id from the build settings, not the latest payment of the user.
 */
export const doCheckImpStatus = () => checkPayResult(buildSettings.trialPaymentId);

export async function showStoreReview() {
  await askForReview();
  // Reached only when `askForReview` resolves. If it rejects, the error goes to the caller and no
  // toast appears.
  toast("시스템 모달 오픈 완료");
}

export function resetAppReview() {
  VeskStorage.delete(VeskStorageIds.AppReviewState);
  toast("앱 리뷰 디바이스 정보 삭제 완료");
}

/**
 * The path of the image starts with a slash, so `new URL` keeps only the origin of `WEB_URL` and
 * drops a path in it.
 */
const sampleArticle = {
  title: "네이버 multi-part 이미지 첨부 테스트",
  contents: `<h2>이 상품을 베스크 앱에서 구매해 보세요</h2>
<p>분할 결제로 여러 카드에 나누어 낼 수 있습니다. 300만 원은 카드 두 장에 150만 원씩, 500만 원은 카드 300만 원과 계좌 200만 원으로 결제합니다.</p>
<img src="${new URL("/favicon.ico", appConfig.WEB_URL)}">`,
};

export const doNaverApi = () =>
  onNaverLogin(async ({ accessToken }) => {
    // Only `undefined` counts as a failed upload here, so an empty but defined result still shows
    // the alert.
    if ((await postToCafe(sampleArticle, trialBoard, accessToken)) !== undefined) showAlert("업로드 완료");
  });

export const doCheckCafeUser = () =>
  onNaverLogin(async ({ accessToken }) => {
    const fields = { nickname: buildSettings.cafe.trialNickname };
    if (await sendToCafe(`${trialBoard.clubId}/members`, fields, accessToken)) showAlert("가입 완료");
  });
