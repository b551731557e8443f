import { useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from "react-native";
import { FAQ_BUTTON_SIZE } from "@/features/faq/FAQButton";

/** Tells the FAQ button, so high above the page's foot, to step aside while it would cover the page's `text`. */
export function useStepAside(faqBottom: number) {
  const places = useRef({ pageHeight: 0, scrolled: 0, textTop: 0, textEnd: 0 });
  const text = useRef<View>(null);
  const [isAside, setIsAside] = useState(false);

  function follow(change: Partial<typeof places.current>) {
    const { pageHeight, scrolled, textTop, textEnd } = Object.assign(places.current, change);
    const buttonEnd = scrolled + pageHeight - faqBottom;
    setIsAside(buttonEnd > textTop && buttonEnd - FAQ_BUTTON_SIZE < textEnd);
  }

  const measureText = () =>
    text.current?.measure((_x, y, _width, height) => follow({ textTop: y, textEnd: y + height }));

  return {
    isAside,
    page: { onLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ pageHeight: nativeEvent.layout.height }) },
    scroll: {
      // At the page's end, the text is clear of the button.
      contentContainerStyle: { paddingBottom: Math.max(120, faqBottom + FAQ_BUTTON_SIZE) },
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        follow({ scrolled: nativeEvent.contentOffset.y }),
      // The text has moved when something above it has loaded. Browsers do not report that as a new layout.
      onContentSizeChange: measureText,
    },
    text: { ref: text, onLayout: measureText },
  };
}
