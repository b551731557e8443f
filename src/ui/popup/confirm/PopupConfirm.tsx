import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useEffect } from "react";
import { onBackKey } from "@/platform/backKey";
import { ConfirmBody } from "@/ui/popup/confirm/ConfirmBody";
import { ConfirmTextBox } from "@/ui/popup/confirm/ConfirmTextBox";
import { PopupBottom, PopupDelay, PopupEndImage, PopupImage2 } from "@/ui/popup/confirm/fixedBodies";
import { type EnumPopUpModalCategory, handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { PopupLayer } from "@/ui/popup/layer/PopupLayer";
import { useAppearance } from "@/ui/popup/layer/useAppearance";

const FADE_MS = 200;

/** The categories that draw a body of their own in place of the text box. */
const bodies: Partial<Record<EnumPopUpModalCategory, ComponentType>> = {
  PopupImage: PopupImage2,
  PopupEndImage,
  PopupFront: () => <ConfirmBody category="PopupFront" table="wholePopups" />,
  PopupBottom,
  PopupDelay,
};

/** The screens' notices and questions, and the operator's banners. */
export function PopupConfirm() {
  const { popModal } = useReactiveVar(modalVar);
  const { progress, leave } = useAppearance(FADE_MS);
  const Body = bodies[popModal.category ?? "None"];
  useBan();

  return (
    <PopupLayer label="알림" progress={progress}>
      {Body ? <Body /> : <ConfirmTextBox popModal={popModal} dismiss={() => leave(handleModalVarDismissPop)} />}
    </PopupLayer>
  );
}

/** `ConfirmBan` lets no screen behind it act on the back key, and does its work however it is closed. */
function useBan() {
  useEffect(() => {
    const { category, onClick } = modalVar().popModal;
    if (category !== "ConfirmBan") return;
    const unsubscribe = onBackKey(() => true);
    return () => {
      unsubscribe();
      onClick?.("");
    };
  }, []);
}
