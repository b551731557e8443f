import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useMemo, useRef } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { watchScreen } from "@/routes/watchScreen";
import { doNothing } from "@/state/doNothing";
import {
  bottomModalVar,
  type EnumBottomModalCategory,
  handleCloseBottomModal,
  isBottomModalClosingVar,
} from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { LoadingLayer } from "@/ui/overlay/layer/LayerOnDemand";
import type { CloseReason } from "@/ui/overlay/layer/layers";
import { type LoadedContent, SheetContent, useContent } from "@/ui/overlay/layer/SheetContent";
import { SlideUpLayer } from "@/ui/overlay/layer/SlideUpLayer";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { useIsMounted } from "@/ui/timing/useIsMounted";

const SLIDE_MS = 300;
/** This sheet moves with the keyboard, so it needs no animation of its own. */
const INVITE_CODE_SLIDE_MS = 10;

export function BottomModal({ category }: { category: EnumBottomModalCategory }) {
  const content = useContent((contents) => contents.bottomModals[category]);
  return content ? (
    <BottomModalSheet category={category} content={content} />
  ) : (
    <LoadingLayer onRequestClose={handleCloseBottomModal} />
  );
}

interface BottomModalSheetProps {
  category: EnumBottomModalCategory;
  content: LoadedContent<BottomModalProps>;
}

function BottomModalSheet({ category, content }: BottomModalSheetProps) {
  const { top } = useSafeAreaInsets();
  const closeAnimationStart = useReactiveVar(isBottomModalClosingVar);
  const { progress, animateOut } = useLayerAnimation(category === "InviteCode" ? INVITE_CODE_SLIDE_MS : SLIDE_MS);

  const isMounted = useIsMounted();
  // The follow-up runs when the sheet is no longer a layer, so that it can watch what is in front.
  const runWhenUnmounted = useRef(doNothing);
  useEffect(() => () => runWhenUnmounted.current(), []);
  const navigation = useNavigation();

  const actions = useMemo(() => {
    const closeThen = (followUp?: () => unknown) => () => {
      // A slow request can call this after another sheet has replaced this one.
      if (!isMounted()) return;
      isBottomModalClosingVar(true);
      animateOut(() => {
        runWhenUnmounted.current = () => showSpinnerUntilDone(followUp?.(), watchScreen(navigation));
        handleCloseBottomModal();
      });
    };
    return { closeThen, close: () => closeThen() };
  }, [animateOut, isMounted, navigation]);

  function handleRequestClose(reason: CloseReason) {
    if (reason === "outside") return actions.close()();
    handleCloseBottomModal();
    // Only the back key shows the sheet that was to open after this one.
    if (reason !== "back" && bottomModalVar().open) handleCloseBottomModal();
  }

  return (
    <SlideUpLayer progress={progress} top={top} onRequestClose={handleRequestClose}>
      <SheetContent content={content} contentProps={{ ...actions, closeAnimationStart }} />
    </SlideUpLayer>
  );
}
