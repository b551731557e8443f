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

/** Scroll events come faster than this while a page moves. */
const REST_MS = 60;

export interface PagedScrollHandle {
  setPage: (page: number) => void;
}

interface PagedScrollProps {
  ref?: Ref<PagedScrollHandle>;
  /** One child a page. */
  children: readonly ReactNode[];
  width: number;
  style?: StyleProp<ViewStyle>;
  initialPage?: number;
  /** After the last page comes the first. */
  loops?: boolean;
  /** How long a page stays before the next one comes by itself. */
  autoplayMs?: number;
  /** The page that takes up most of the view, while it moves. */
  onNearest?: (page: number) => void;
  /** The page at which it has come to rest. */
  onRest?: (page: number) => void;
}

/**
 * Pages that are turned sideways, each as wide as the view. The platform's own scrolling does it, so that Home opens
 * without the libraries for gestures and animations.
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
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const current = useRef(initialPage);
  const [inFront, setInFront] = useState(initialPage);
  const latest = useRef(props);
  latest.current = props;

  const count = children.length;
  // Copies of the last and the first page lie before and behind the others; whoever reaches one is moved to its original.
  const isLoop = loops && count > 1;
  const lead = isLoop ? 1 : 0;

  const scrollTo = useCallback(
    (page: number, animated: boolean) => scroller.current?.scrollTo({ x: (page + lead) * width, animated }),
    [lead, width],
  );
  useImperativeHandle(ref, () => ({ setPage: (page) => scrollTo(page, true) }), [scrollTo]);
  useLayoutEffect(() => {
    if (isLoop || initialPage > 0) scrollTo(initialPage, false);
  }, [isLoop, initialPage, scrollTo]);

  const playOn = useCallback(() => {
    clearTimeout(next.current);
    const { autoplayMs } = latest.current;
    if (autoplayMs && isLoop) next.current = setTimeout(() => scrollTo(current.current + 1, true), autoplayMs);
  }, [isLoop, scrollTo]);
  useEffect(() => {
    if (props.autoplayMs) playOn();
    return () => clearTimeout(next.current);
  }, [props.autoplayMs, playOn]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width - lead;
    const place = Math.round(position);
    const page = (place + count) % count;
    latest.current.onNearest?.(page);

    clearTimeout(next.current);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const isBetweenPages = Math.abs(position - place) * width > 1;
      if (isBetweenPages) return;
      if (page !== place) scrollTo(page, false);
      current.current = page;
      setInFront(page);
      latest.current.onRest?.(page);
      playOn();
    }, REST_MS);
  };

  const pages = isLoop ? [children[count - 1], ...children, children[0]] : children;

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      keyboardShouldPersistTaps="handled"
      contentOffset={{ x: (lead + initialPage) * width, y: 0 }}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      style={style}
    >
      {pages.map((page, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          key={place}
          collapsable={false}
          aria-hidden={place !== inFront + lead}
          style={[styles.page, { width }]}
        >
          <View style={StyleSheet.absoluteFill}>{page}</View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
