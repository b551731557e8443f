import { useNavigation } from "@react-navigation/native";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { readServerError } from "@/api/serverError";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import {
  confirmedActions,
  type EnumMomentDetailModalActionType,
  explainReviewTooNew,
} from "@/features/community/options/actions";
import { announcePostRemoved } from "@/features/community/sync/postUpdates";
import { useLatestMomentListHooks } from "@/features/community/sync/useLatestMomentListHooks";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needPostsRefresh } from "@/state/messages/community";
import { useTypedText } from "@/state/writing/typedText";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import {
  PopUpContent,
  PopUpDoubleTrigger,
  PopUpReportInput,
  PopUpSubTitle,
  PopUpText,
  PopUpTitle,
} from "@/ui/overlay/portal/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";
import { useTapGuard } from "@/ui/timing/useTapGuard";

const REVIEW_TOO_NEW = "You can delete this review after 7 days.";
const POPUP_CLOSE_MS = 300;

interface Props {
  post: MomentPostDetail;
  actionType: EnumMomentDetailModalActionType;
  /** The id of the post or comment. */
  targetId: string;
  onClose: () => void;
}

/** Asks for confirmation before a report, a block or a deletion. */
export function PopUpMomentDetailModal(props: Props) {
  const { source, input, setInput, onSendAction } = usePopUpMomentDetailModal(props);
  const guard = useTapGuard();

  function cancel() {
    setInput("");
    props.onClose();
  }

  return (
    <PopUpPortal open setter={props.onClose}>
      <PopUpContent>
        <PopUpTitle>{source.title}</PopUpTitle>
        {source.subTitle && <PopUpSubTitle>{source.subTitle}</PopUpSubTitle>}
        {source.text && (
          <>
            <PopUpText>{source.text}</PopUpText>
            <PopUpReportInput inputValue={input} setInput={setInput} placeholder="사유를 입력해 주세요." />
          </>
        )}
        <PopUpDoubleTrigger customText={source.confirmText} setter={cancel} onPress={() => guard(onSendAction)} />
      </PopUpContent>
    </PopUpPortal>
  );
}

function usePopUpMomentDetailModal({ post, actionType, targetId, onClose }: Props) {
  const isMounted = useIsMounted();
  const source = confirmedActions[actionType];
  const { text: input, setText: setInput, clearSent } = useTypedText(`report/${actionType}/${targetId}`);
  const navigation = useNavigation();
  const { gotoLatestMomentList } = useLatestMomentListHooks();
  const log = useLogPostEvent(post);

  /** Does nothing if the user has closed the popup since, because another one may be open. */
  function close() {
    if (isMounted()) onClose();
  }

  function handleSuccess() {
    setTimeout(() => handleOpenToastMessage(source.toast), source.toastAfterMs);
    if (source.effect === "refreshComments") refreshPostAndComments(true);
    if (source.effect !== "removePost") return;
    needPostsRefresh(true);
    announcePostRemoved(post.id);
    if (navigation.isFocused()) gotoLatestMomentList();
  }

  /** Keeps the popup and the typed reason for a retry, except when a post could not be deleted. */
  function handleError(error: unknown) {
    if (source.effect !== "removePost") return showFailureToast(error);
    close();
    if (readServerError(error).message === REVIEW_TOO_NEW) setTimeout(explainReviewTooNew, POPUP_CLOSE_MS);
    else showFailureToast(error);
  }

  const [onSendAction] = useSendOnce(async () => {
    if (source.event) log(source.event);
    await source.send(targetId, input).then((isDone) => {
      close();
      if (!isDone) return showRequestFailedToast();
      clearSent(input);
      handleSuccess();
    }, handleError);
  });

  return { source, input, setInput, onSendAction };
}
