import { useLayoutEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from "react-native";
import { FAQ_BUTTON_SIZE } from "@/features/faq/FAQButton";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Hides the FAQ button while it would cover the page's `text`. `faqBottom` is its distance from the page's bottom. */
export function useHideOverText(faqBottom: number) {
  const positions = useRef({ pageHeight: 0, scrolled: 0, textTop: 0, textEnd: 0 });
  const text = useRef<View>(null);
  const [isHidden, setIsHidden] = useState(false);

  function update(change: Partial<typeof positions.current>) {
    const { pageHeight, scrolled, textTop, textEnd } = Object.assign(positions.current, change);
    const buttonEnd = scrolled + pageHeight - faqBottom;
    setIsHidden(buttonEnd > textTop && buttonEnd - FAQ_BUTTON_SIZE < textEnd);
  }

  const moveButton = useStableCallback(() => update({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the button moves when the order's next step changes
  useLayoutEffect(moveButton, [faqBottom, moveButton]);

  const measureText = () =>
    text.current?.measure((_x, y, _width, height) => update({ textTop: y, textEnd: y + height }));

  return {
    isHidden,
    page: { onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ pageHeight: nativeEvent.layout.height }) },
    scroll: {
      // Lets the user scroll the text above the button.
      contentContainerStyle: { paddingBottom: Math.max(120, faqBottom + FAQ_BUTTON_SIZE) },
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        update({ scrolled: nativeEvent.contentOffset.y }),
      // Content that loads above the text moves it, but browsers do not call `onLayout` for that.
      onContentSizeChange: measureText,
    },
    text: { ref: text, onLayout: measureText },
  };
}
