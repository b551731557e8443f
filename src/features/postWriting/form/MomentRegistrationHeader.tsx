import { useReactiveVar } from "@apollo/client/react";
import { useSubmitPost } from "@/features/postWriting/form/useSubmitPost";
import { hasContent } from "@/features/postWriting/pieces/ContentField";
import { PopUpMomentCommonModal } from "@/features/postWriting/pieces/PopUpMomentCommonModal";
import { useQuestionBeforeLeaving } from "@/navigation/unfinished/useUnfinishedWork";
import { selectMomentImageList, useAppSelector } from "@/state/store";
import { MomentRegistrationContent } from "@/state/writing/postDraft";
import { handleClearMomentSelectedAlbum } from "@/state/writing/reviewImages";
import { colors } from "@/tokens/colors";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";

export function MomentRegistrationHeader({ postId }: { postId?: string }) {
  const { selectedImages } = useAppSelector(selectMomentImageList());
  const isComplete = hasContent(useReactiveVar(MomentRegistrationContent)) && selectedImages.length > 0;
  const [submit, isSubmitting] = useSubmitPost(postId);
  // No question for a new post, because going back leads to its gallery and keeps the post.
  const { question } = useQuestionBeforeLeaving({ isOpen: true, isAsked: postId !== undefined, shared: "post" });

  function discard() {
    handleClearMomentSelectedAlbum();
    question.action();
  }

  return (
    <>
      <HeaderCommon
        title="등록하기"
        rightIcon={
          <HeaderTextButton
            label="완료"
            color={colors.red.red800}
            isEnabled={isComplete && !isSubmitting}
            onPress={submit}
          />
        }
      />
      <PopUpMomentCommonModal
        {...question}
        title="작성을 취소하시겠습니까?"
        okText="작성 취소"
        cancelText="계속 작성"
        action={discard}
      />
    </>
  );
}
