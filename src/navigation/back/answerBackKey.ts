import { backHandlerActionVar, EnumBackHandlerActionType, setBackMode } from "@/navigation/back/backMode";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { closeTopOverlay } from "@/ui/popup/closeTopOverlay";
import { handleModalVarDismissPop, handleModalVarPop, type PopModal } from "@/ui/popup/confirmPopup";

const Mode = EnumBackHandlerActionType;

export const GIVE_UP_POST_QUESTION = {
  title: "글 작성을 취소하시겠습니까?",
  subtitle: "취소 시 작성중이던 글이 삭제됩니다.\n정말 취소하시겠습니까?",
  confirmButtonText: "삭제",
  cancelButtonText: "계속 작성",
};

/** Asks before the screen is left. The screen itself closes the popup when it goes. */
function ask(question: Partial<PopModal>, confirmed: EnumBackHandlerActionType) {
  return () =>
    handleModalVarPop({
      open: true,
      category: "ConfirmAndCancel",
      onClick: () => setBackMode(confirmed),
      ...question,
    });
}

/** The modes that use the key up, with what they do. In all others it goes on to the navigator. */
const answers: Partial<Record<EnumBackHandlerActionType, () => void>> = {
  [Mode.PURCHASE_IAMPORT_INBOUND]: ask(
    {
      title: "구매를 취소하시겠어요?",
      subtitle: "확인 버튼을 누르면 구매페이지로 넘어갑니다.",
      confirmButtonText: "확인",
    },
    Mode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED,
  ),
  [Mode.SCREEN_SNS_IMAGE_GALLERY_INBOUND]: ask(GIVE_UP_POST_QUESTION, Mode.SCREEN_SNS_IMAGE_GALLERY_OUTBOUND_CONFIRMED),
  [Mode.BACK_OR_HOME_INBOUND]: () => setBackMode(Mode.BACK_OR_HOME_OUTBOUND),
  [Mode.PURCHASE_COMPLETE]: () => undefined,
};

/** What the back key does wherever the app is: it closes what lies on top, then minds the focused screen's mode. */
export function answerBackKey(): boolean {
  if (blockAndroidBackButton()) return true;

  const { type } = backHandlerActionVar();
  const closed = closeTopOverlay();
  if (closed === "bottomModal" && type === Mode.CLOSE_POPUP_WITH_BOTTOMSHEET) handleModalVarDismissPop();
  if (closed) return true;

  const answer = answers[type];
  answer?.();
  return answer !== undefined;
}
