import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { sendAppReview } from "@/features/appReview/appReview";
import { useTypedText } from "@/state/writing/typedText";
import {
  PopUpContent,
  PopUpDoubleTrigger,
  PopUpReportInput,
  PopUpSubTitle,
  PopUpTitle,
} from "@/ui/overlay/portal/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface PopUpStarReviewProps {
  open: boolean;
  setter: (open: boolean) => void;
}

/** Asks what to improve, after the user has pressed "개선이 필요해요". */
export function PopUpStarReview({ open, setter }: PopUpStarReviewProps) {
  return (
    <PopUpPortal open={open} setter={setter}>
      <InnerPopUpStarReview setter={setter} />
    </PopUpPortal>
  );
}

function InnerPopUpStarReview({ setter }: Pick<PopUpStarReviewProps, "setter">) {
  const { reason, setReason, send } = usePopUpStarReview(setter);

  function cancel() {
    setReason("");
    setter(false);
  }

  return (
    <PopUpContent>
      <PopUpTitle>어떤 점이 아쉬웠나요?</PopUpTitle>
      <PopUpSubTitle>{"아쉬운 점을 개선할 수 있도록\n의견 부탁드려요."}</PopUpSubTitle>
      <PopUpReportInput inputValue={reason} setInput={setReason} placeholder="사유를 입력해주세요" />
      <PopUpDoubleTrigger setter={cancel} onPress={send} />
    </PopUpContent>
  );
}

function usePopUpStarReview(setter: PopUpStarReviewProps["setter"]) {
  const { text: reason, setText: setReason, clearSent } = useTypedText("feedback/app");
  const logEvent = useLogEvent();

  const [send] = useSendOnce(async () => {
    const saved = await sendAppReview("BAD", reason);
    setter(false);
    if (!saved) return showRequestFailedToast();
    clearSent(reason);
    handleOpenToastMessage("의견을 전달하였습니다.");
    logEvent({ event_id: EnumBrazeEventIds.tap_app_review_bad });
  });

  return { reason, setReason, send };
}
