import { PopUpMomentCommonModal } from "@/features/postWriting/pieces/PopUpMomentCommonModal";
import type { useQuestionBeforeLeaving } from "@/navigation/unfinished/useUnfinishedWork";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";

const questions = {
  write: {
    title: "리뷰 작성을 취소하시겠어요?",
    subTitle: "작성을 취소하면\n작성 중이던 리뷰가 삭제됩니다.",
    okText: "작성 취소",
  },
  modify: { subTitle: "리뷰 수정을 취소하시겠어요?", okText: "취소" },
};

interface ReviewFormHeaderProps {
  isActive: boolean;
  question: ReturnType<typeof useQuestionBeforeLeaving>["question"];
  onSave: () => void;
}

export function ReviewFormHeader({ isActive, question, onSave }: ReviewFormHeaderProps) {
  const { mode } = useRouteParam("ScreenReviewForm");

  return (
    <>
      <HeaderCommon
        title="리뷰 작성"
        rightIcon={<HeaderTextButton label="완료" color={colors.red.red800} isEnabled={isActive} onPress={onSave} />}
      />
      <PopUpMomentCommonModal {...question} {...questions[mode]} cancelText="계속 작성" />
    </>
  );
}
