import { useMemo, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { Content, StackedSheetProps } from "@/ui/popup/contents";
import { RisingLayer } from "@/ui/popup/layer/RisingLayer";
import { type LoadedContent, SheetContent, useContent } from "@/ui/popup/layer/SheetContent";
import { useAppearance } from "@/ui/popup/layer/useAppearance";
import { type EnumSheetViewCategory, type ModalStackItem, markAsLeaving, modalStack } from "@/ui/popup/modalStack";

const SLIDE_MS = 200;

export function StackItemModal({ item }: { item: ModalStackItem }) {
  const { category } = item;
  const content = useContent(
    // Each row takes the item of its own category, which is the one that it is handed below.
    (contents) => contents.stackedSheets[category] as Content<StackedSheetProps> | undefined,
  );
  return content ? <StackedSheet item={item} content={content} /> : null;
}

interface StackedSheetLayerProps {
  item: ModalStackItem;
  content: LoadedContent<StackedSheetProps>;
}

function StackedSheet({ item, content }: StackedSheetLayerProps) {
  const { top } = useSafeAreaInsets();
  const { progress, leave } = useAppearance(SLIDE_MS);
  const [hasLeft, setHasLeft] = useState(false);
  const isLogin = item.category === "Login";

  const actions = useMemo(() => {
    const originalCategory = item.category;

    const leaveWith = (answer: { category: EnumSheetViewCategory; value?: unknown }) => () => {
      markAsLeaving(item);
      leave(() => {
        setHasLeft(true);
        modalStack({ ...modalStack(), action: { ...answer, originalCategory } });
      });
    };

    const cancel = leaveWith({ category: "Cancel" });
    return {
      cancel,
      close: (before?: () => unknown) => async () => {
        try {
          await before?.();
        } catch (error) {
          sendErrorExceptApollo(error);
        }
        cancel();
      },
      closeWithValue: (value: unknown) => leaveWith({ category: originalCategory, value }),
      answer: (category: EnumSheetViewCategory) => leaveWith({ category, value: "value" in item && item.value }),
    };
  }, [item, leave]);

  // The screen that asked may be gone and never take its sheet away.
  if (hasLeft) return null;

  return (
    <RisingLayer progress={progress} top={isLogin ? top : 0} isOverWhite={isLogin} onPressBeside={actions.cancel}>
      <SheetContent content={content} given={{ ...actions, item, viewOnly: item.viewOnly ?? false }} />
    </RisingLayer>
  );
}
