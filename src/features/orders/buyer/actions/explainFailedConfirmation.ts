import { hasErrorRecord, readServerError } from "@/api/serverError";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const NO_PAYOUT_ACCOUNT = "정산계좌를 찾을 수 없어";

export function explainFailedConfirmation(error: unknown) {
  const { message } = readServerError(error);
  if (!hasErrorRecord(error) && message.includes(NO_PAYOUT_ACCOUNT)) return handleOpenToastMessage(message);

  showFailurePopup(
    error,
    "구매확정을 진행할 수 없습니다.",
    "구매확정 대상 상품이 아닙니다. 자세한 사항은 고객센터를 통해 확인해주세요",
  );
}
