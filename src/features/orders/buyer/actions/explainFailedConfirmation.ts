import { CombinedGraphQLErrors } from "@apollo/client";
import { readServerError } from "@/api/serverError";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const NO_PAYOUT_ACCOUNT = "정산계좌를 찾을 수 없어";

/** A refusal's record is meant for the buyer. Of plain texts only one is; a failure without words shows nothing. */
export function explainFailedConfirmation(error: unknown) {
  const said = CombinedGraphQLErrors.is(error) ? error.errors[0]?.message : undefined;
  if (!said) return;
  const { title, message } = readServerError(error);
  const isPlainText = said === message;
  if (isPlainText && message.includes(NO_PAYOUT_ACCOUNT)) return handleOpenToastMessage(message);

  explainRefusal(
    title || "구매확정을 진행할 수 없습니다.",
    (!isPlainText && message) || "구매확정 대상 상품이 아닙니다. 자세한 사항은 고객센터를 통해 확인해주세요",
  );
}
