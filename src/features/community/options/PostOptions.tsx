import { useEffect, useRef, useState } from "react";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import type { EnumMomentDetailModalActionType } from "@/features/community/options/actions";
import { MomentPostDetailModal } from "@/features/community/options/MomentPostDetailModal";
import { PopUpMomentDetailModal } from "@/features/community/options/PopUpMomentDetailModal";
import type { TargetInfo } from "@/features/community/options/rules";
import { BottomSheetLBGeneral } from "@/ui/sheet/BottomSheetLBGeneral";

interface PostOptionsProps {
  post: MomentPostDetail;
  targetInfo: TargetInfo;
  isVisible: boolean;
  onClose: () => void;
}

/** The options sheet and the popup that confirms a choice. The popup waits until the sheet has gone. */
export function PostOptions({ post, targetInfo, isVisible, onClose }: PostOptionsProps) {
  const [actionType, setActionType] = useState<EnumMomentDetailModalActionType>();
  const afterSheet = useRef<() => void>(undefined);

  // An answer that came after the sheet was given up must not be acted on when it closes the next time.
  useEffect(() => {
    if (isVisible) afterSheet.current = undefined;
  }, [isVisible]);

  function closeSheet(then?: () => void) {
    afterSheet.current = then;
    onClose();
  }

  function goOn() {
    afterSheet.current?.();
    afterSheet.current = undefined;
  }

  return (
    <>
      <BottomSheetLBGeneral isVisible={isVisible} onPress={onClose} modalHide={goOn}>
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
