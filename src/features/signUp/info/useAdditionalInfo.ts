import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { SignUpData, SignUpDataProps } from "@/features/signUp/signUpData";
import { useSignUpFront } from "@/features/signUp/useSignUpFront";
import { useViewEvent } from "@/features/signUp/useViewEvent";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";

type Field = keyof SignUpData["additionalInfo"];

const allowedText: Record<Field, RegExp> = { veskId: /^[\w-]*$/, friendCode: /^[A-Za-z0-9]*$/ };

export interface AdditionalInfoProps extends SignUpDataProps {
  /** Closes the sign-up screen and opens the welcome popup. */
  onComplete: () => void;
}

export function useAdditionalInfo({ signUpData, setSignUpData, onComplete }: AdditionalInfoProps) {
  const logEvent = useLogEvent();
  const { onInsertOradelNaverCafeId, onParticipateInvitationCampaign, getRefusalReason, forgetRefusal } =
    useSignUpFront();
  useViewEvent(EnumBrazeEventIds.ViewMoreInfoSignupPage);

  function saveText(field: Field, text: string) {
    setSignUpData((data) => ({ ...data, additionalInfo: { ...data.additionalInfo, [field]: text } }));
  }

  function inputTextInTextInput(field: Field, text: string) {
    if (!allowedText[field].test(text)) return;
    saveText(field, text);
    forgetRefusal();
  }

  const isMounted = useIsMounted();
  const [sendAdditionalDataToServer] = useSendOnce(async () => {
    const { veskId, friendCode } = signUpData.additionalInfo;
    logEvent({ event_id: EnumBrazeEventIds.TapMoreInfoSignUpPage });
    if (veskId) await onInsertOradelNaverCafeId(veskId);
    // The user may have gone back to the brands, where the fields are reset.
    if (!isMounted()) return;
    const isAccepted = !friendCode || (await onParticipateInvitationCampaign(friendCode));
    if (isAccepted && isMounted()) onComplete();
  });

  return {
    errorMsg: getRefusalReason(signUpData.additionalInfo.friendCode),
    inputTextInTextInput,
    clear: (field: Field) => saveText(field, ""),
    sendAdditionalDataToServer,
  };
}
