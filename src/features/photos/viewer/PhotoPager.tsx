import { type PropsWithChildren, type ReactNode, useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SwipedPages } from "@/ui/carousel/SwipedPages";

const WATERMARK = "rgba(255, 255, 255, 0.5)";

interface PhotoPagerProps {
  uris: readonly string[];
  initialPage: number;
  loops: boolean;
  /** Disables swiping between pages, because a swipe then moves the enlarged photo. */
  isZoomed: boolean;
  renderPage: (uri: string) => ReactNode;
  onPage?: (page: number) => void;
}

/** Shows one photo at a time, with the children over its centre and a position bar below. */
export function PhotoPager({
  uris,
  initialPage,
  loops,
  isZoomed,
  renderPage,
  onPage,
  children,
}: PropsWithChildren<PhotoPagerProps>) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const [page, setPage] = useState(initialPage);
  const count = uris.length;
  const changePage = (next: number) => {
    setPage(next);
    onPage?.(next);
  };
  const isNear = (index: number) => [0, 1, count - 1].includes(Math.abs(index - page));

  return (
    <>
      <View style={styles.gallery} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <SwipedPages
          width={width}
          height={height}
          initialPage={initialPage}
          loops={loops}
          isEnabled={!isZoomed}
          onPage={changePage}
        >
          {uris.map((uri, index) => (isNear(index) ? renderPage(uri) : null))}
        </SwipedPages>
        <View pointerEvents="none" style={styles.over}>
          {children}
        </View>
      </View>
      <CountBar count={count} page={page} />
    </>
  );
}

export function Watermark({ nickname }: { nickname?: string }) {
  return (
    <>
      <ImgBrandLogoBlack color={WATERMARK} />
      <Text style={styles.nickname}>{nickname}</Text>
    </>
  );
}

function CountBar({ count, page }: { count: number; page: number }) {
  return (
    <View
      style={styles.countArea}
      role="progressbar"
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={page + 1}
      aria-label="사진"
    >
      {count > 1 &&
        Array.from({ length: count }, (_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: segments have no other identity
            key={`count-bar-${index}`}
            style={[styles.segment, index === page && styles.currentSegment]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", gap: 6 },
  nickname: { ...fonts.body.l15, color: WATERMARK },
  countArea: { height: 72, paddingHorizontal: 30, flexDirection: "row", alignItems: "center" },
  segment: { flex: 1, height: 2, backgroundColor: "rgba(0, 0, 0, 0.1)" },
  currentSegment: { backgroundColor: colors.black },
});
