/*
 * Shows photographs in a pager with a header above and a bar of segments below. The pager reports
 * its page, which the bar marks. A photo reports whether it is zoomed, and this turns off both the
 * paging and the downward swipe that closes the screen, so dragging a zoomed photo does not leave
 * it.
 */
import { useNavigation } from "@react-navigation/native";
import { Image } from "expo-image";
import { useEffect, useMemo, useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import { runOnJS } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { convertImageURL } from "@/features/photos/convertImageURL";
import { ZoomablePhoto } from "@/features/photos/ZoomablePhoto";
import { useRouteParams } from "@/routes/useRouteParams";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Spinner } from "@/ui/loading/Spinner";

/**
 * Both limits must be exceeded on release. A swipe of 150 points at 600 points per second closes
 * the screen, but the same distance at 300 does not.
 */
const CLOSING = { distance: 100, velocity: 500 };

/** Photographs one at a time over the whole screen. */
export function ScreenImageGalleryModal() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // The header and the bar take part of the window, so the gallery's height is measured. Until the
  // first layout the pager gets 0.
  const [height, setHeight] = useState(0);
  const { uris, initialPage = 0, nickname } = useRouteParams("ScreenImageGalleryModal");
  // Keeps the same array as long as `uris` is the same. Without this, each page change would make
  // a new array and start the prefetch below again.
  const addresses = useMemo(() => uris.map(convertImageURL), [uris]);
  const [page, setPage] = useState(initialPage);
  const [isZoomed, setIsZoomed] = useState(false);
  // One flag serves all photos: the first to load, whichever it is, removes the spinner, and
  // nothing sets it back.
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    // The prefetch only gives the photos a head start, so its failure is ignored. `onError` of
    // each photo reports a real loading error.
    Image.prefetch(addresses).catch(() => undefined);
  }, [addresses]);

  const close = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  // The swipe begins after 20 points downward and fails after 20 points to either side. A finger
  // that moves 25 points sideways and 5 down therefore leaves the gesture to the pager.
  const swipeDown = Gesture.Pan()
    .enabled(!isZoomed)
    .activeOffsetY(20)
    .failOffsetX([-20, 20])
    .onEnd(({ translationY, velocityY }) => {
      // Gesture callbacks run on the UI thread, but navigation needs the JavaScript thread, hence
      // `runOnJS`.
      if (translationY > CLOSING.distance && velocityY > CLOSING.velocity) runOnJS(close)();
    });

  // The layer with the spinner, the logo and the nickname lies above the photos. Its
  // `pointerEvents="none"` lets touches through to them.
  return (
    <GestureHandlerRootView style={[styles.screen, { paddingTop: top }]}>
      <HeaderCommon backIconNone borderNone rightIcon={<BtnTopbarCloseBlack />} rightLabel="닫기" rightAction={close} />
      <GestureDetector gesture={swipeDown}>
        <View style={styles.gallery} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <SwipedPages width={width} height={height} initialPage={initialPage} isEnabled={!isZoomed} onPage={setPage}>
            {addresses.map((address) => (
              <ZoomablePhoto
                key={address}
                address={address}
                onZoomed={setIsZoomed}
                onLoad={() => setIsLoading(false)}
                onError={() =>
                  trackErrorBase({ message: ` image url: ${address}`, error: new Error("Image Load Error") })
                }
              />
            ))}
          </SwipedPages>
          <View pointerEvents="none" style={styles.over}>
            {isLoading ? (
              <Spinner />
            ) : (
              <>
                <ImgBrandLogoBlack color="rgba(255, 255, 255, 0.5)" />
                <Text style={styles.nickname}>{nickname}</Text>
              </>
            )}
          </View>
        </View>
      </GestureDetector>
      <CountBar count={addresses.length} page={page} />
    </GestureHandlerRootView>
  );
}

/**
 * `page` starts at 0, but the progress bar at 1, so the first of three photos is announced as 1 of
 * 3. A single photo gets no segments, yet the area keeps its height.
 */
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
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
            key={`count-bar-${index}`}
            style={[styles.segment, index === page && styles.currentSegment]}
          />
        ))}
    </View>
  );
}

/**
 * `absoluteFill` takes `over` out of the layout, so the layer covers the gallery without moving
 * the photos. The segments share the width equally: with four photos, each takes a quarter.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  gallery: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", gap: 6 },
  nickname: { ...fonts.body.l15, color: "rgba(255, 255, 255, 0.5)" },
  countArea: { height: 72, paddingHorizontal: 30, flexDirection: "row", alignItems: "center" },
  segment: { flex: 1, height: 2, backgroundColor: "rgba(0, 0, 0, 0.1)" },
  currentSegment: { backgroundColor: colors.black },
});
