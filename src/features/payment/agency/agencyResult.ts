import axios from "axios";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { type Notice, paymentFailed } from "@/features/payment/notices";

/** The buyer cannot leave the payment screen during this request. */
const TIMEOUT_MS = 60_000;

/** Asks our server whether the payment agency has received the money. "unknown": no decision from the server. */
export async function checkPayResult(imp_uid?: string): Promise<"paid" | "refused" | "unknown"> {
  try {
    await axios.post(`${appConfig.SERVER_URL}/iamport/payments/check`, { imp_uid }, { timeout: TIMEOUT_MS });
    return "paid";
  } catch (error) {
    trackErrorBase({ message: error instanceof Error ? error.message : undefined });
    const status = axios.isAxiosError(error) ? (error.response?.status ?? 0) : 0;
    return status >= 400 && status < 500 ? "refused" : "unknown";
  }
}

const overLimit: Notice = [
  "결제 가능 금액이 부족합니다.",
  "카드 한도 초과 혹은 계좌 잔액이 부족으로 결제에 실패했습니다. 결제 수단 확인 후 다시 시도해주세요.",
];

/** Returns the notice for an error message of the agency. A buyer who cancelled needs no notice. */
export function noticeOf(message?: string): Notice | undefined {
  if (message?.includes("한도")) return overLimit;
  return message && !message.includes("사용자가 결제를 취소하였습니다") ? paymentFailed : undefined;
}
