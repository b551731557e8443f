import { useEffect, useRef, useState } from "react";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import type { EnumMomentDetailModalActionType } from "@/features/community/options/actions";
import { MomentPostDetailModal } from "@/features/community/options/MomentPostDetailModal";
import { PopUpMomentDetailModal } from "@/features/community/options/PopUpMomentDetailModal";
import type { TargetInfo } from "@/features/community/options/rules";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";

interface PostOptionsProps {
  post: MomentPostDetail;
  targetInfo: TargetInfo;
  isVisible: boolean;
  onClose: () => void;
}

/** The options sheet and its confirmation popup, which opens after the sheet has closed. */
export function PostOptions({ post, targetInfo, isVisible, onClose }: PostOptionsProps) {
  const [actionType, setActionType] = useState<EnumMomentDetailModalActionType>();
  const onSheetClosed = useRef<() => void>(undefined);

  // Removes a callback that was set after the sheet had closed. It would run when the sheet closes the next time.
  useEffect(() => {
    if (isVisible) onSheetClosed.current = undefined;
  }, [isVisible]);

  function closeSheet(then?: () => void) {
    onSheetClosed.current = then;
    onClose();
  }

  function runOnSheetClosed() {
    onSheetClosed.current?.();
    onSheetClosed.current = undefined;
  }

  return (
    <>
      <BottomSheetLBGeneral isVisible={isVisible} onPress={onClose} modalHide={runOnSheetClosed}>
        <MomentPostDetailModal post={post} targetInfo={targetInfo} close={closeSheet} confirm={setActionType} />
      </BottomSheetLBGeneral>
      {actionType && (
        <PopUpMomentDetailModal
          post={post}
          actionType={actionType}
          targetId={targetInfo.type === "POST" ? post.id : targetInfo.commentId}
          onClose={() => setActionType(undefined)}
        />
      )}
    </>
  );
}
