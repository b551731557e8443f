import { trackErrorBase } from "@/api/graphql/errorReports";
import { firstLineOf } from "@/features/coupons/firstLineOf";
import { handleOpenToastMessage } from "@/ui/popup/toast";

export function explainFailedDownload(error: unknown, couponId: string) {
  handleOpenToastMessage(firstLineOf(error) || "쿠폰 발급에 실패하였습니다.");
  trackErrorBase({ error, message: "failed to download coupon", context: { failedCouponId: [couponId] } });
}
