import { useCallback, useState } from "react";
import { PopUpMomentCommonModal } from "@/features/postWriting/pieces/PopUpMomentCommonModal";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";
import { useGoBack } from "@/ui/header/useGoBack";
import { closeTopOverlay } from "@/ui/popup/closeTopOverlay";
import { useAndroidBackHandler } from "@/ui/popup/useAndroidBackHandler";
import { useDebounced } from "@/ui/timing/debounce";

const questions = {
  write: {
    title: "리뷰 작성을 취소하시겠어요?",
    subTitle: "작성을 취소하면\n작성 중이던 리뷰가 삭제됩니다.",
    okText: "작성 취소",
  },
  modify: { subTitle: "리뷰 수정을 취소하시겠어요?", okText: "취소" },
};

const DIALOG_FADE_MS = 300;

export function ReviewFormHeader({ isActive, onSave }: { isActive: boolean; onSave: () => void }) {
  const leaveSoon = useDebounced(useGoBack(), DIALOG_FADE_MS);
  const [isAsking, setIsAsking] = useState(false);

  useAndroidBackHandler(
    useCallback(() => {
      if (!closeTopOverlay()) setIsAsking(true);
      return true;
    }, []),
  );

  function giveUp() {
    setIsAsking(false);
    leaveSoon();
  }

  return (
    <>
      <HeaderCommon
        title="리뷰 작성"
        leftAction={() => setIsAsking(true)}
        rightIcon={<HeaderTextButton label="완료" color={colors.red.red800} isEnabled={isActive} onPress={onSave} />}
      />
      <ReviewCancelModal open={isAsking} setter={setIsAsking} action={giveUp} />
    </>
  );
}

function ReviewCancelModal(props: { open: boolean; setter: (open: boolean) => void; action: () => void }) {
  const { mode } = useRouteParam("ScreenReviewForm");
  return <PopUpMomentCommonModal {...props} cancelText="계속 작성" {...questions[mode]} />;
}
