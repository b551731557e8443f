import { useReactiveVar } from "@apollo/client/react";
import { Content, PopupSubTitle, PopupTitle } from "@/ui/popup/blocks";
import { PopupButtons } from "@/ui/popup/centre/PopupButtons";
import { PopupContentImage } from "@/ui/popup/centre/PopupContentImage";
import { closePopup, type PopupPayload, popupVar } from "@/ui/popup/centrePopup";
import { PopupLayer } from "@/ui/popup/layer/PopupLayer";
import { useAppearance } from "@/ui/popup/layer/useAppearance";

const FADE_MS = 200;

/** The popup in the middle of the window, as `openPopup` describes it. */
export function Popup() {
  const { payload } = useReactiveVar(popupVar);
  const { progress, appear, leave } = useAppearance(FADE_MS);

  const close = () =>
    leave(() => {
      const { cancelAction } = popupVar().payload;
      closePopup();
      cancelAction?.();
      // What was to happen after the popup may be another one.
      if (popupVar().payload.open) appear();
    });

  return (
    <PopupLayer label="알림" progress={progress}>
      {payload.category === "Image" ? <PopupContentImage /> : <PopupBox payload={payload} close={close} />}
    </PopupLayer>
  );
}

function PopupBox({ payload, close }: { payload: PopupPayload; close: () => void }) {
  const { category, title, subTitle, content, contentSize } = payload;
  const hasContent = category === "Content" || category === "ContentAndCancel";
  return (
    <Content contentSize={contentSize}>
      {title ? <PopupTitle key={title}>{title}</PopupTitle> : null}
      {subTitle ? <PopupSubTitle>{subTitle}</PopupSubTitle> : null}
      {hasContent && content}
      <PopupButtons payload={payload} close={close} />
    </Content>
  );
}
