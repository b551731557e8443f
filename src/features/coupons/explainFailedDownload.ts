import { trackErrorBase } from "@/api/graphql/errorReports";
import { firstLineOf } from "@/features/coupons/firstLineOf";
import { openSignInIfNeeded } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

export function explainFailedDownload(error: unknown, ...couponIds: string[]) {
  if (!openSignInIfNeeded(error)) handleOpenToastMessage(firstLineOf(error) || "쿠폰 발급에 실패하였습니다.");
  trackErrorBase({ error, message: "failed to download coupon", context: { failedCouponId: couponIds } });
}
