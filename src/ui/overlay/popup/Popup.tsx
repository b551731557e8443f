/*
 * Draws the popup that `popupVar` describes and fades it in and out. Buttons that close through
 * `close` wait for the fade before the state changes, whereas the back key goes straight to
 * `forceClosePopup`. The category `Image` replaces the whole box, including its buttons.
 */
import { useReactiveVar } from "@apollo/client/react";
import { PopupLayer } from "@/ui/overlay/layer/PopupLayer";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";
import { Content, PopupSubTitle, PopupTitle } from "@/ui/overlay/popup/blocks";
import { closerOf, forceClosePopup, type PopupPayload, popupVar } from "@/ui/overlay/popup/centerPopup";
import { PopupButtons } from "@/ui/overlay/popup/PopupButtons";
import { PopupContentImage } from "@/ui/overlay/popup/PopupContentImage";

const FADE_MS = 200;

/** The centered popup that `openPopup` opens. */
export function Popup() {
  const { payload } = useReactiveVar(popupVar);
  const { progress, animateIn, animateOut } = useLayerAnimation(FADE_MS);

  // `payload` is the one drawn when the button was pressed. If `openPopup` has replaced it during
  // the fade, `closerOf` sees another object and leaves the new popup open. `cancelAction` runs
  // after that, so a popup that it opens is not closed here.
  const close = () =>
    animateOut(() => {
      closerOf(payload)();
      payload.cancelAction?.();
      // `cancelAction` or a tap on the page can have opened another popup.
      if (popupVar().payload.open) animateIn();
    });

  return (
    <PopupLayer label="알림" progress={progress} onRequestClose={forceClosePopup}>
      {payload.category === "Image" ? <PopupContentImage /> : <PopupBox payload={payload} close={close} />}
    </PopupLayer>
  );
}

function PopupBox({ payload, close }: { payload: PopupPayload; close: () => void }) {
  const { category, title, subTitle, content, contentSize } = payload;
  // Without a category there is no content, even if `content` is set.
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
