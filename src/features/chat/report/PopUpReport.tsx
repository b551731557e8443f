import type { EnumAmplitudeReferral } from "@/analytics/values";
import { usePopUpReport } from "@/features/chat/report/usePopUpReport";
import { useTypedText } from "@/state/writing/typedText";
import {
  PopUpContent,
  PopUpDoubleTrigger,
  PopUpReportInput,
  PopUpSubTitle,
  PopUpTitle,
} from "@/ui/overlay/portal/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";

interface PopUpReportProps {
  open: boolean;
  setter: (open: boolean) => void;
  /** The user to block. */
  userId: string;
  screen: EnumAmplitudeReferral;
}

/** Asks whether to report and block a user, and for the reason. */
export function PopUpReport({ open, setter, userId, screen }: PopUpReportProps) {
  const { text: reason, setText: setReason } = useTypedText(`report/${userId}`);
  const block = usePopUpReport({ userId, screen, onBlocked: () => setReason("") });

  function cancel() {
    setReason("");
    setter(false);
  }

  function confirm() {
    setter(false);
    return block(reason);
  }

  return (
    <PopUpPortal open={open} setter={setter}>
      <PopUpContent>
        <PopUpTitle>신고 및 차단하시겠어요?</PopUpTitle>
        <PopUpSubTitle>{"차단 시 서로의 게시글 조회 또는\n채팅을 할 수 없습니다."}</PopUpSubTitle>
        <PopUpReportInput inputValue={reason} setInput={setReason} placeholder="신고 사유 입력(옵션)" />
        <PopUpDoubleTrigger customText="신고 및 차단" setter={cancel} onPress={confirm} />
      </PopUpContent>
    </PopUpPortal>
  );
}
