import { useReactiveVar } from "@apollo/client/react";
import { useMemo } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWatchScreen } from "@/routes/watchScreen";
import { showWork } from "@/ui/loading/unseenWork";
import { type EnumBottomModalCategory, handleCloseBottomModal, isBottomModalLeavingVar } from "@/ui/popup/bottomModal";
import type { BottomModalProps } from "@/ui/popup/contents";
import { RisingLayer } from "@/ui/popup/layer/RisingLayer";
import { type LoadedContent, SheetContent, useContent } from "@/ui/popup/layer/SheetContent";
import { useAppearance } from "@/ui/popup/layer/useAppearance";
import { useIsMounted } from "@/ui/timing/useIsMounted";

const SLIDE_MS = 300;
/** This sheet comes and goes with the keyboard, which moves it. */
const INVITE_CODE_SLIDE_MS = 10;

export function BottomModal({ category }: { category: EnumBottomModalCategory }) {
  const content = useContent((contents) => contents.bottomModals[category]);
  return content ? <BottomModalSheet category={category} content={content} /> : null;
}

interface BottomModalSheetProps {
  category: EnumBottomModalCategory;
  content: LoadedContent<BottomModalProps>;
}

function BottomModalSheet({ category, content }: BottomModalSheetProps) {
  const { top } = useSafeAreaInsets();
  const closeAnimationStart = useReactiveVar(isBottomModalLeavingVar);
  const { progress, leave } = useAppearance(category === "InviteCode" ? INVITE_CODE_SLIDE_MS : SLIDE_MS);

  const isMounted = useIsMounted();
  const watchScreen = useWatchScreen();

  const actions = useMemo(() => {
    const closeThen = (followUp?: () => unknown) => () => {
      // A slow answer may ask for it when another sheet has taken the place.
      if (!isMounted()) return;
      isBottomModalLeavingVar(true);
      leave(() => {
        handleCloseBottomModal();
        const isStillInFront = watchScreen();
        showWork(followUp?.(), isStillInFront);
      });
    };
    return { closeThen, close: () => closeThen() };
  }, [leave, isMounted, watchScreen]);

  return (
    <RisingLayer progress={progress} top={top} onPressBeside={actions.close()}>
      <SheetContent content={content} given={{ ...actions, closeAnimationStart }} />
    </RisingLayer>
  );
}
