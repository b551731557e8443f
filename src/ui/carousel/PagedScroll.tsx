import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

/** Scrolling has ended when no scroll event arrives for this time. */
const SCROLL_END_MS = 60;

export interface PagedScrollHandle {
  setPage: (page: number) => void;
}

interface PagedScrollProps {
  ref?: Ref<PagedScrollHandle>;
  /** One child for each page. */
  children: readonly ReactNode[];
  width: number;
  style?: StyleProp<ViewStyle>;
  initialPage?: number;
  /** Whether the first page follows the last one. */
  loops?: boolean;
  /** Time between automatic page changes. */
  autoplayMs?: number;
  /** Called while scrolling, with the page that fills most of the view. */
  onPageChange?: (page: number) => void;
  /** Called with the current page when scrolling has ended. */
  onScrollEnd?: (page: number) => void;
}

/**
 * A horizontal pager. It uses the platform's own scrolling, so that Home opens without the libraries for gestures and
 * animations.
 */
export function PagedScroll({
  ref,
  children,
  width,
  style,
  loops = false,
  initialPage = 0,
  ...props
}: PagedScrollProps) {
  const scroller = useRef<ScrollView>(null);
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const autoplayTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const currentPage = useRef(initialPage);
  const [visiblePage, setVisiblePage] = useState(initialPage);
  const latestProps = useRef(props);
  latestProps.current = props;

  const count = children.length;
  // A loop has a copy of the last page at its start and of the first page at its end. When scrolling ends on a copy,
  // the scroll position jumps to the original.
  const isLooping = loops && count > 1;
  const copiesBefore = isLooping ? 1 : 0;

  const scrollTo = useCallback(
    (page: number, animated: boolean) => scroller.current?.scrollTo({ x: (page + copiesBefore) * width, animated }),
    [copiesBefore, width],
  );
  useImperativeHandle(ref, () => ({ setPage: (page) => scrollTo(page, true) }), [scrollTo]);
  useLayoutEffect(() => {
    if (isLooping || initialPage > 0) scrollTo(initialPage, false);
  }, [isLooping, initialPage, scrollTo]);

  const scheduleNextPage = useCallback(() => {
    clearTimeout(autoplayTimer.current);
    const { autoplayMs } = latestProps.current;
    if (autoplayMs && isLooping)
      autoplayTimer.current = setTimeout(() => scrollTo(currentPage.current + 1, true), autoplayMs);
  }, [isLooping, scrollTo]);
  useEffect(() => {
    if (props.autoplayMs) scheduleNextPage();
    return () => clearTimeout(autoplayTimer.current);
  }, [props.autoplayMs, scheduleNextPage]);
  useEffect(() => () => clearTimeout(scrollEndTimer.current), []);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width - copiesBefore;
    const pageIndex = Math.round(position);
    const page = (pageIndex + count) % count;
    latestProps.current.onPageChange?.(page);

    clearTimeout(autoplayTimer.current);
    clearTimeout(scrollEndTimer.current);
    scrollEndTimer.current = setTimeout(() => {
      const isBetweenPages = Math.abs(position - pageIndex) * width > 1;
      if (isBetweenPages) return;
      if (page !== pageIndex) scrollTo(page, false);
      currentPage.current = page;
      setVisiblePage(page);
      latestProps.current.onScrollEnd?.(page);
      scheduleNextPage();
    }, SCROLL_END_MS);
  };

  const pages = isLooping ? [children[count - 1], ...children, children[0]] : children;

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      keyboardShouldPersistTaps="handled"
      contentOffset={{ x: (copiesBefore + initialPage) * width, y: 0 }}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={style}
    >
      {pages.map((page, pageIndex) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: pages keep their order
          key={pageIndex}
          collapsable={false}
          aria-hidden={pageIndex !== visiblePage + copiesBefore}
          style={[styles.page, { width }]}
        >
          <View style={StyleSheet.absoluteFill}>{page}</View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
