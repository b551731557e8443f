import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type EnumBottomModalInPageCategory, handleCloseModalBottomInPage } from "@/ui/popup/bottomModalInPage";
import { RisingLayer } from "@/ui/popup/layer/RisingLayer";
import { SheetContent, useContent } from "@/ui/popup/layer/SheetContent";
import { useAppearance } from "@/ui/popup/layer/useAppearance";

const SLIDE_MS = 300;

export function InPageSheet({ category }: { category: EnumBottomModalInPageCategory }) {
  const content = useContent((contents) => contents.inPageModals[category]);
  const { top } = useSafeAreaInsets();
  const { progress, leave } = useAppearance(SLIDE_MS);
  const close = () => leave(handleCloseModalBottomInPage);

  return (
    <RisingLayer progress={progress} top={top} onPressBeside={close}>
      {content && <SheetContent content={content} given={{}} />}
    </RisingLayer>
  );
}
