import axios from "axios";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { type Notice, paymentFailed } from "@/features/payment/notices";

/** The buyer cannot leave the payment's screen until this is over. */
const TIME_LIMIT_MS = 60_000;

/** Whether the shop's server can confirm the attempt with the payment service; "unknown" when it has not answered. */
export async function checkPayResult(imp_uid?: string): Promise<"paid" | "refused" | "unknown"> {
  try {
    await axios.post(`${appConfig.SERVER_URL}/iamport/payments/check`, { imp_uid }, { timeout: TIME_LIMIT_MS });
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

/** What the buyer is told of the service's message. One who cancelled knows. */
export function noticeOf(message?: string): Notice | undefined {
  if (message?.includes("한도")) return overLimit;
  return message && !message.includes("사용자가 결제를 취소하였습니다") ? paymentFailed : undefined;
}
