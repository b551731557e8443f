import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { readServerError } from "@/api/serverError";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import {
  confirmedActions,
  type EnumMomentDetailModalActionType,
  explainWaitingTime,
} from "@/features/community/options/actions";
import { announcePostGone } from "@/features/community/sync/postUpdates";
import { useLatestMomentListHooks } from "@/features/community/sync/useLatestMomentListHooks";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needPostsRefresh } from "@/state/messages/community";
import { toastFailure } from "@/ui/popup/explainFailure";
import {
  PopUpContent,
  PopUpDoubleTrigger,
  PopUpReportInput,
  PopUpSubTitle,
  PopUpText,
  PopUpTitle,
} from "@/ui/popup/portal/blocks";
import { PopUpPortal } from "@/ui/popup/portal/PopUpPortal";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useTapGuard } from "@/ui/timing/useTapGuard";

const REVIEW_TOO_YOUNG = "You can delete this review after 7 days.";
const POPUP_GONE_MS = 300;

interface Props {
  post: MomentPostDetail;
  actionType: EnumMomentDetailModalActionType;
  /** The post, or one of its comments. */
  targetId: string;
  onClose: () => void;
}

/** Asks before something is reported, blocked or deleted. */
export function PopUpMomentDetailModal(props: Props) {
  const { source, input, setInput, onSendAction } = usePopUpMomentDetailModal(props);
  const guard = useTapGuard();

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
        <PopUpDoubleTrigger
          customText={source.confirmText}
          setter={props.onClose}
          onPress={() => guard(onSendAction)}
        />
      </PopUpContent>
    </PopUpPortal>
  );
}

function usePopUpMomentDetailModal({ post, actionType, targetId, onClose }: Props) {
  const source = confirmedActions[actionType];
  const [input, setInput] = useState("");
  const navigation = useNavigation();
  const { gotoLatestMomentList } = useLatestMomentListHooks();
  const log = useLogPostEvent(post);

  function succeed() {
    setTimeout(() => handleOpenToastMessage(source.toast), source.toastAfterMs);
    if (source.effect === "commentsChange") refreshPostAndComments(true);
    if (source.effect !== "postGoes") return;
    needPostsRefresh(true);
    announcePostGone(post.id);
    if (navigation.isFocused()) gotoLatestMomentList();
  }

  /** Every popup but a post's deletion stays, with its reason, for another try. */
  function fail(error: unknown) {
    if (source.effect !== "postGoes") return toastFailure(error);
    onClose();
    if (readServerError(error).message === REVIEW_TOO_YOUNG) setTimeout(explainWaitingTime, POPUP_GONE_MS);
    else toastFailure(error);
  }

  const [onSendAction] = useSendOnce(async () => {
    if (source.event) log(source.event);
    await source.send(targetId, input).then((isDone) => {
      onClose();
      if (isDone) succeed();
      else sayFailed();
    }, fail);
  });

  return { source, input, setInput, onSendAction };
}
