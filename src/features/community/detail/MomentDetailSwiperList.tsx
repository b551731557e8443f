import { memo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { BurstingHeart } from "@/features/community/detail/BurstingHeart";
import { requireSignIn } from "@/features/community/service/permissions";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { PinchToZoom } from "@/features/photos/PinchToZoom";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const DOUBLE_TAP_MS = 300;

interface Props {
  post: MomentPostDetail;
  isLiked: boolean;
  onLike: () => void;
}

/** The post's photos. A double tap likes the post, but never removes a like. */
export const MomentDetailSwiperList = memo(function MomentDetailSwiperList({ post, isLiked, onLike }: Props) {
  const { images } = post;
  const [page, setPage] = useState(0);
  const [isHeartShown, setHeartShown] = useState(false);
  const lastTapAt = useRef(Number.NEGATIVE_INFINITY);
  const log = useLogPostEvent(post);

  function like() {
    if (!requireSignIn() || isHeartShown || isLiked) return;
    setHeartShown(true);
    log(EnumBrazeEventIds.DoubleTapMomentPostThumbnail);
    onLike();
  }

  function handleTap(at: number) {
    if (at - lastTapAt.current < DOUBLE_TAP_MS) like();
    else lastTapAt.current = at;
  }

  if (images.length === 0) {
    return (
      <View style={[styles.square, styles.placeholder]}>
        <ImgPlaceholderSymbolC />
      </View>
    );
  }

  return (
    <View>
      <View style={styles.square}>
        <SwipedPages
          loops={false}
          width={screenWidth}
          height={screenWidth}
          pageShare={0.4}
          onPage={setPage}
          onSwipe={() => log(EnumBrazeEventIds.TapSwipeImage)}
        >
          {images.map(({ id, url }, index) => (
            <PinchToZoom key={id}>
              <PressArea
                role="img"
                label={`사진 ${index + 1} / ${images.length}`}
                onPress={({ timeStamp }) => handleTap(timeStamp)}
              >
                <ServerImage
                  source={url}
                  priority="high"
                  contentFit="cover"
                  pointerEvents="none"
                  style={styles.square}
                />
              </PressArea>
            </PinchToZoom>
          ))}
        </SwipedPages>
        {isHeartShown && <BurstingHeart onEnd={() => setHeartShown(false)} />}
      </View>
      {images.length > 1 && (
        <View style={styles.dots}>
          {images.map(({ id }, index) => (
            <View key={id} style={[styles.dot, index === page && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  square: { width: screenWidth, height: screenWidth, backgroundColor: colors.gray.gray200 },
  placeholder: { alignItems: "center", justifyContent: "center" },
  dots: { flexDirection: "row", justifyContent: "center", gap: 5, marginTop: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.gray.gray400 },
  currentDot: { backgroundColor: colors.gray.gray900 },
});
