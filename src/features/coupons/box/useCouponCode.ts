import { isAxiosError } from "axios";
import { useState } from "react";
import { Platform } from "react-native";
import { needsSignIn } from "@/api/sessionRefusal";
import { useRedeemCodeMutation } from "@/features/coupons/couponQueries";
import { firstLineOf } from "@/features/coupons/firstLineOf";
import { loadingOff, loadingOn } from "@/state/user/session";
import { useInputError } from "@/ui/input/useInputError";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const LETTERS_AND_DIGITS = /^[A-Za-z0-9]*$/;

/** The state of the form for a coupon code or a package code. */
export function useCouponCode(initialCode: string, onRegistered: () => void) {
  const [codeText, setCodeText] = useState(initialCode);
  const [typingError, setTypingError] = useState<string>();
  const [refusal, refuse] = useInputError(codeText);
  const codeError = typingError ?? refusal;
  const isOpen = useIsLayerOpen();
  const { mutateAsync: redeem } = useRedeemCodeMutation();

  function change(text: string) {
    // Android's keyboards repeat the letters of a word if the app changes it while it is typed.
    setCodeText(Platform.OS === "android" ? text : text.toUpperCase());
    setTypingError(LETTERS_AND_DIGITS.test(text) ? undefined : "영문 대소문자와 숫자만 입력 가능합니다.");
  }

  const [submit, isSending] = useSendOnce(async () => {
    if (codeError) return;
    loadingOn();
    try {
      await redeem(codeText.toUpperCase()).finally(loadingOff);
      handleOpenToastMessage("쿠폰이 등록되었습니다.");
      setCodeText((current) => (current === codeText ? "" : current));
      if (isOpen()) onRegistered();
    } catch (error) {
      // These errors are not about the code, so the user can send it again.
      if (needsSignIn(error)) return;
      if (isAxiosError(error) && !error.response) return showFailureToast(error);
      refuse(firstLineOf(error) || "invaild coupon code");
    }
  });

  return { codeText, codeError, canSubmit: !codeError && !isSending, change, submit };
}
