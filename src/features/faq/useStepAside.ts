import { useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { FAQ_BUTTON_SIZE } from "@/features/faq/FAQButton";

/** Tells the FAQ button, so high above the page's foot, to step aside while it would cover the page's `text`. */
export function useStepAside(faqBottom: number) {
  const places = useRef({ pageHeight: 0, scrolled: 0, textTop: 0, textEnd: 0 });
  const [isAside, setIsAside] = useState(false);

  function follow(change: Partial<typeof places.current>) {
    const { pageHeight, scrolled, textTop, textEnd } = Object.assign(places.current, change);
    const buttonEnd = scrolled + pageHeight - faqBottom;
    setIsAside(buttonEnd > textTop && buttonEnd - FAQ_BUTTON_SIZE < textEnd);
  }

  return {
    isAside,
    page: { onLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ pageHeight: nativeEvent.layout.height }) },
    scroll: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        follow({ scrolled: nativeEvent.contentOffset.y }),
    },
    text: {
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        const { y, height } = nativeEvent.layout;
        follow({ textTop: y, textEnd: y + height });
      },
    },
  };
}
