import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { useSubmitPost } from "@/features/postWriting/form/useSubmitPost";
import { hasContent } from "@/features/postWriting/pieces/ContentField";
import { PopUpMomentCommonModal } from "@/features/postWriting/pieces/PopUpMomentCommonModal";
import { selectMomentImageList, useAppSelector } from "@/state/store";
import { MomentRegistrationContent } from "@/state/writing/postDraft";
import { handleClearMomentSelectedAlbum } from "@/state/writing/reviewImages";
import { colors } from "@/tokens/colors";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";
import { useGoBack } from "@/ui/header/useGoBack";

export function MomentRegistrationHeader({ postId }: { postId?: string }) {
  const goBack = useGoBack();
  const { selectedImages } = useAppSelector(selectMomentImageList());
  const isComplete = hasContent(useReactiveVar(MomentRegistrationContent)) && selectedImages.length > 0;
  const [submit, isSubmitting] = useSubmitPost(postId);
  const [isAsking, setIsAsking] = useState(false);

  function giveUp() {
    setIsAsking(false);
    handleClearMomentSelectedAlbum();
    goBack();
  }

  return (
    <>
      <HeaderCommon
        title="등록하기"
        leftAction={postId ? () => setIsAsking(true) : goBack}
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
        open={isAsking}
        setter={setIsAsking}
        title="작성을 취소하시겠습니까?"
        okText="작성 취소"
        cancelText="계속 작성"
        action={giveUp}
      />
    </>
  );
}
