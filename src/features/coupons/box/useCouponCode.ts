import { isAxiosError } from "axios";
import { useState } from "react";
import { needsSignIn } from "@/api/sessionRefusal";
import { useRedeemCodeMutation } from "@/features/coupons/couponQueries";
import { firstLineOf } from "@/features/coupons/firstLineOf";
import { useRefusal } from "@/ui/input/useRefusal";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const LETTERS_AND_DIGITS = /^[A-Za-z0-9]*$/;

/** The code of one coupon, or that of a package, which begins with "PACK". */
export function useCouponCode(firstCode: string, onRegistered: () => void) {
  const [codeText, setCodeText] = useState(firstCode);
  const [typingError, setTypingError] = useState<string>();
  const [refusal, refuse] = useRefusal(codeText);
  const codeError = typingError ?? refusal;
  const { mutateAsync: redeem } = useRedeemCodeMutation();

  function change(typed: string) {
    setCodeText(typed.toUpperCase());
    setTypingError(LETTERS_AND_DIGITS.test(typed) ? undefined : "영문 대소문자와 숫자만 입력 가능합니다.");
  }

  const [submit, isSending] = useSendOnce(async () => {
    if (codeError) return;
    try {
      await redeem(codeText.toUpperCase());
      handleOpenToastMessage("쿠폰이 등록되었습니다.");
      setCodeText((now) => (now === codeText ? "" : now));
      onRegistered();
    } catch (error) {
      // Neither says anything about the code, which can be sent again.
      if (needsSignIn(error)) return;
      if (isAxiosError(error) && !error.response) return toastFailure(error);
      refuse(firstLineOf(error) || "invaild coupon code");
    }
  });

  return { codeText, codeError, canSubmit: !codeError && !isSending, change, submit };
}
