/*
 * Draws one item of the modal stack as a sheet that slides up, or a loading layer while its
 * content is not there yet. The content receives `actions`, which animate the sheet out and then
 * write an answer into the `modalStack` variable for others to react to. The back key, links and
 * sign-out take another path: they call `popFromModalStack` without an animation or an answer.
 */
import { useMemo, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { Content, StackedSheetProps } from "@/ui/overlay/contents";
import { LoadingLayer } from "@/ui/overlay/layer/LayerOnDemand";
import type { CloseReason } from "@/ui/overlay/layer/layers";
import { type LoadedContent, SheetContent, useContent } from "@/ui/overlay/layer/SheetContent";
import { SlideUpLayer } from "@/ui/overlay/layer/SlideUpLayer";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";
import {
  type EnumSheetViewCategory,
  type ModalStackItem,
  markAsClosing,
  modalStack,
  popFromModalStack,
} from "@/ui/overlay/modalStack/modalStack";

const SLIDE_MS = 200;

export function StackItemModal({ item }: { item: ModalStackItem }) {
  const { category } = item;
  const content = useContent(
    // The cast is safe, because the content gets the item of its own category below.
    (contents) => contents.stackedSheets[category] as Content<StackedSheetProps> | undefined,
  );
  return content ? (
    <StackedSheet item={item} content={content} />
  ) : (
    <LoadingLayer onRequestClose={() => popFromModalStack(category)} />
  );
}

interface StackedSheetLayerProps {
  item: ModalStackItem;
  content: LoadedContent<StackedSheetProps>;
}

function StackedSheet({ item, content }: StackedSheetLayerProps) {
  const { top } = useSafeAreaInsets();
  const { progress, animateOut } = useLayerAnimation(SLIDE_MS);
  const [isClosed, setIsClosed] = useState(false);
  const isLogin = item.category === "Login";

  // Memoized so that the content gets the same `cancel` on each render, also when it keeps the
  // first one in a gesture handler.
  const actions = useMemo(() => {
    const originalCategory = item.category;

    // Returns a press handler, so nothing happens until it is called. `animateOut` ignores further
    // calls, so if two buttons are pressed during the animation, the first answer wins. If the
    // sheet is unmounted before the animation ends, no answer is written.
    const closeWithAnswer = (answer: { category: EnumSheetViewCategory; value?: unknown }) => () => {
      markAsClosing(item);
      animateOut(() => {
        setIsClosed(true);
        // Reads the variable only now, after the animation, so that changes made to the stack in
        // the meantime are kept. `originalCategory` tells which sheet answered, since `category`
        // may be just "Cancel".
        modalStack({ ...modalStack(), action: { ...answer, originalCategory } });
      });
    };

    const cancel = closeWithAnswer({ category: "Cancel" });
    return {
      cancel,
      // The sheet stays open until `before` has settled. A failure is reported, but the sheet
      // still closes, and the answer is "Cancel" in both cases.
      close: (before?: () => unknown) => async () => {
        try {
          await before?.();
        } catch (error) {
          sendErrorExceptApollo(error);
        }
        cancel();
      },
      closeWithValue: (value: unknown) => closeWithAnswer({ category: originalCategory, value }),
      // For an item without a `value` key, the value of the answer is `false`, not undefined.
      answer: (category: EnumSheetViewCategory) => closeWithAnswer({ category, value: "value" in item && item.value }),
    };
  }, [item, animateOut]);

  function handleRequestClose(reason: CloseReason) {
    // A tap outside counts as an answer of the user, so it is animated and recorded like the
    // cancel button.
    if (reason === "outside") return actions.cancel();
    // The sign-in sheet stays open when another user signs in with it.
    if (reason !== "signOut" || !isLogin) popFromModalStack(item.category);
  }

  // Hides the sheet, because the screen that should remove it may no longer exist.
  if (isClosed) return null;

  return (
    <SlideUpLayer
      progress={progress}
      top={isLogin ? top : 0}
      hasWhiteBackground={isLogin}
      onRequestClose={handleRequestClose}
    >
      <SheetContent content={content} contentProps={{ ...actions, item, viewOnly: item.viewOnly ?? false }} />
    </SlideUpLayer>
  );
}
