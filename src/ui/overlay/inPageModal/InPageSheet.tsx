import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  type EnumBottomModalInPageCategory,
  handleCloseModalBottomInPage,
} from "@/ui/overlay/inPageModal/bottomModalInPage";
import { SheetContent, useContent } from "@/ui/overlay/layer/SheetContent";
import { SlideUpLayer } from "@/ui/overlay/layer/SlideUpLayer";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";

const SLIDE_MS = 300;

export function InPageSheet({ category }: { category: EnumBottomModalInPageCategory }) {
  const content = useContent((contents) => contents.inPageModals[category]);
  const { top } = useSafeAreaInsets();
  const { progress, animateOut } = useLayerAnimation(SLIDE_MS);
  const close = () => animateOut(handleCloseModalBottomInPage);

  return (
    <SlideUpLayer progress={progress} top={top} onRequestClose={close}>
      {content && <SheetContent content={content} contentProps={{}} />}
    </SlideUpLayer>
  );
}
