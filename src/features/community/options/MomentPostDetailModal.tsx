import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { EnumScreenNames } from "@/config/screenNames";
import { EnumMomentDetailModalActionType, explainReviewTooNew } from "@/features/community/options/actions";
import { isDeletable, type TargetInfo } from "@/features/community/options/rules";
import { useEditPost } from "@/features/community/options/useEditPost";
import { useCanManage } from "@/features/community/options/usePostOptions";
import { useMomentDetailReport } from "@/features/community/service/permissions";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { momentUserLevel } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";
import { useSendLast } from "@/ui/timing/useSendLast";
import { useTapGuard } from "@/ui/timing/useTapGuard";

const Action = EnumMomentDetailModalActionType;

interface Props {
  post: MomentPostDetail;
  targetInfo: TargetInfo;
  /** Closes the sheet, then calls `then` when it is no longer visible. */
  close: (then?: () => void) => void;
  confirm: (action: EnumMomentDetailModalActionType) => void;
}

/** Offers to edit and delete if the user may manage the target, otherwise to report and block. */
export function MomentPostDetailModal(props: Props) {
  const canManage = useCanManage(props.targetInfo.userId);
  const isMounted = useIsMounted();
  if (!props.post.uploader) return null;
  // Does nothing if the user has closed the sheet since, because it may be open again. `useIsLayerOpen` is too strict here:
  // the form for editing covers the sheet before it is closed, and the sheet would be open again after the form.
  const close: Props["close"] = (then) => isMounted() && props.close(then);
  const Options = canManage ? ManageOptions : ReportOptions;
  return (
    <BottomSheetCTAList>
      <Options {...props} close={close} />
    </BottomSheetCTAList>
  );
}

function ManageOptions({ post, targetInfo, close, confirm }: Props) {
  const navigate = useTypeCastedNavigate();
  const editPost = useEditPost();
  const log = useLogPostEvent(post);
  const guard = useTapGuard();

  const [edit] = useSendOnce(async () => {
    if (targetInfo.type === "COMMENT") {
      const { commentId, content } = targetInfo;
      // The comment's text field cannot get the focus before the sheet has closed.
      return close(() => navigate(EnumScreenNames.ScreenMomentModifyComment, { commentId, initContent: content }));
    }
    log(EnumBrazeEventIds.TapMomentPostEdit);
    await editPost(post);
    close();
  });

  function checkAndConfirmDelete() {
    if (targetInfo.type === "COMMENT") return confirm(Action.DeleteComment);
    if (momentUserLevel() !== "SUPER" && !isDeletable(post)) return explainReviewTooNew();
    log(EnumBrazeEventIds.TapMomentPostDelete);
    confirm(post.type === "BUYER_ITEM_REVIEW" ? Action.DeletePurchaseReviewPost : Action.DeletePost);
  }

  return (
    <>
      <BottomSheetCTA btnName="수정하기" onPress={() => guard(edit)} />
      <BottomSheetCTA
        btnName="삭제하기"
        btnColor={colors.red.red800}
        onPress={() => guard(() => close(checkAndConfirmDelete))}
      />
    </>
  );
}

function ReportOptions({ targetInfo, close, confirm }: Props) {
  const isPost = targetInfo.type === "POST";
  const { checkAvailableReportOrBan } = useMomentDetailReport();
  const isOpen = useIsLayerOpen();

  const checkLimitAndConfirm = useSendLast(async (action: EnumMomentDetailModalActionType, isLast) => {
    const isAvailable = await checkAvailableReportOrBan();
    if (!isLast() || !isOpen()) return;
    close(() => {
      if (isAvailable) confirm(action);
      else if (isAvailable === false) handleOpenToastMessage("신고/차단은 하루에 10회까지만 가능합니다.");
    });
  });

  return (
    <>
      <BottomSheetCTA
        btnName="신고하기"
        onPress={() => checkLimitAndConfirm(isPost ? Action.ReportPost : Action.ReportComment)}
      />
      <BottomSheetCTA
        btnName="차단하기"
        onPress={() => checkLimitAndConfirm(isPost ? Action.BanPost : Action.BanComment)}
      />
    </>
  );
}
