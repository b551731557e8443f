import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useEffect, useState } from "react";
import { ImgBackgroundRemovalGuide } from "@/assets/images/popup";
import {
  BackgroundRemoveContainer,
  ConfirmBox,
  ConfirmBoxSubtitle,
  ConfirmBoxTitle,
  ConfirmButton,
  ConfirmButtonsContainer,
  ConfirmText,
} from "@/ui/overlay/confirmPopup/blocks";
import {
  type EnumConfirmAction,
  type EnumConfirmCategory,
  handleSetModalPickerImageConfirm,
  modalPickerImageConfirmVar,
} from "@/ui/overlay/imageConfirm/imageConfirm";
import { PopupLayer } from "@/ui/overlay/layer/PopupLayer";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";

const FADE_MS = 200;

const answers: Record<EnumConfirmCategory, EnumConfirmAction[]> = {
  Confirm: ["Ok"],
  ConfirmAndCancel: ["Cancel", "Ok"],
  ConfirmAndCancelInput: ["Cancel", "Ok"],
  ConfirmThumbnail: ["Ok"],
};

const labels: Record<EnumConfirmAction, string> = { Ok: "썸네일 확인하기", Cancel: "취소" };

/** Asks a question about an image. The screen that opened the dialog reads the answer and closes it. */
export function ImageConfirmDialog() {
  const question = useReactiveVar(modalPickerImageConfirmVar);
  const { category, title, subTitle, imageCategory, remoteClose } = question;
  const { progress, animateIn, animateOut } = useLayerAnimation(FADE_MS);
  const [answeredQuestion, setAnsweredQuestion] = useState<typeof question>();
  // Hides the dialog after the answer, because the screen that should close it may no longer exist.
  const isAnswered = answeredQuestion === question;

  const answer = useCallback(
    (action: EnumConfirmAction) =>
      animateOut(() => {
        handleSetModalPickerImageConfirm(action);
        setAnsweredQuestion(modalPickerImageConfirmVar());
      }),
    [animateOut],
  );

  useEffect(() => {
    if (isAnswered) return;
    animateIn();
  }, [isAnswered, animateIn]);

  useEffect(() => {
    if (remoteClose) answer("Cancel");
  }, [remoteClose, answer]);

  if (isAnswered) return null;
  return (
    <PopupLayer progress={progress} closesOnTapOutside onRequestClose={() => answer("Cancel")}>
      <ConfirmBox style={{ boxShadow: "0 6px 7.49px rgba(0, 0, 0, 0.37)" }}>
        {imageCategory === "BackgroundRemovalGuide" && (
          <BackgroundRemoveContainer>
            <ImgBackgroundRemovalGuide />
          </BackgroundRemoveContainer>
        )}
        {title ? <ConfirmBoxTitle>{title}</ConfirmBoxTitle> : null}
        {subTitle ? <ConfirmBoxSubtitle>{subTitle}</ConfirmBoxSubtitle> : null}
        <ConfirmButtonsContainer style={{ justifyContent: "center", gap: 8 }}>
          {(category ? answers[category] : []).map((action) => (
            <ConfirmButton key={action} onPress={() => answer(action)}>
              <ConfirmText>{labels[action]}</ConfirmText>
            </ConfirmButton>
          ))}
        </ConfirmButtonsContainer>
      </ConfirmBox>
    </PopupLayer>
  );
}
