import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useEffect, useState } from "react";
import { ImgBackgroundRemovalGuide } from "@/assets/images/popup";
import { onBackKey } from "@/platform/backKey";
import {
  BackgroundRemoveContainer,
  ConfirmBox,
  ConfirmBoxSubtitle,
  ConfirmBoxTitle,
  ConfirmButton,
  ConfirmButtonsContainer,
  ConfirmText,
} from "@/ui/confirm/blocks";
import {
  type EnumConfirmAction,
  type EnumConfirmCategory,
  handleSetModalPickerImageConfirm,
  modalPickerImageConfirmVar,
} from "@/ui/popup/imageConfirm";
import { PopupLayer } from "@/ui/popup/layer/PopupLayer";
import { useAppearance } from "@/ui/popup/layer/useAppearance";

const FADE_MS = 200;

const answers: Record<EnumConfirmCategory, EnumConfirmAction[]> = {
  Confirm: ["Ok"],
  ConfirmAndCancel: ["Cancel", "Ok"],
  ConfirmAndCancelInput: ["Cancel", "Ok"],
  ConfirmThumbnail: ["Ok"],
};

const labels: Record<EnumConfirmAction, string> = { Ok: "썸네일 확인하기", Cancel: "취소" };

/** Asks about a picture. The screen that asked reads the answer and closes the dialog. */
export function ImageConfirmDialog() {
  const question = useReactiveVar(modalPickerImageConfirmVar);
  const { category, title, subTitle, imageCategory, remoteClose } = question;
  const { progress, appear, leave } = useAppearance(FADE_MS);
  const [answered, setAnswered] = useState<typeof question>();
  // Out of sight until it is asked something else: the screen that asked may be gone and never close it.
  const isAnswered = answered === question;

  const answer = useCallback(
    (action: EnumConfirmAction) =>
      leave(() => {
        handleSetModalPickerImageConfirm(action);
        setAnswered(modalPickerImageConfirmVar());
      }),
    [leave],
  );

  useEffect(() => {
    if (isAnswered) return;
    appear();
    return onBackKey(() => {
      answer("Cancel");
      return true;
    });
  }, [isAnswered, appear, answer]);

  useEffect(() => {
    if (remoteClose) answer("Cancel");
  }, [remoteClose, answer]);

  if (isAnswered) return null;
  return (
    <PopupLayer progress={progress} onPressBeside={() => answer("Cancel")}>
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
