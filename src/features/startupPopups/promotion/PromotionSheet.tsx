import BottomSheet, { BottomSheetView } from "@gorhom/bottom-sheet";
import type { BottomSheetMethods } from "@gorhom/bottom-sheet/lib/typescript/types";
import { useSetAtom } from "jotai";
import { useCallback, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { closeBottomSheetPopupAtom } from "@/features/startupPopups/promotion/atoms";
import type { PromotionalBanner } from "@/features/startupPopups/promotion/useVisibleBanners";
import { followLink } from "@/routes/linkRouter";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";
import { TapOutside } from "@/ui/overlay/layer/TapOutside";
import { Backdrop } from "@/ui/overlay/sheet/SheetBody";
import { sheetDefaults } from "@/ui/overlay/sheet/sheetDefaults";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const PICTURE_HEIGHT = (screenWidth * 2) / 3;
const BUTTONS_HEIGHT = 47;
const RADIUS = 10;

interface PromotionSheetProps {
  banners: PromotionalBanner[];
  isClosing: boolean;
  /** Called when the sheet starts to close. */
  onClosing: () => void;
  onClosed: () => void;
}

export function PromotionSheet({ banners, isClosing, onClosing, onClosed }: PromotionSheetProps) {
  const sheet = useRef<BottomSheetMethods>(null);
  const setHiddenAt = useSetAtom(closeBottomSheetPopupAtom);
  const logEvent = useLogEvent();
  const { bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const close = useCallback(() => {
    onClosing();
    sheet.current?.close();
  }, [onClosing]);

  const openLink = ({ amplitude, deepLink }: PromotionalBanner) => {
    close();
    logEvent({ event_id: EnumBrazeEventIds.tab_bottomsheet_popup, campaign_id: amplitude });
    if (deepLink) followLink(deepLink);
  };

  const closeForToday = () => {
    setHiddenAt(Date.now());
    close();
  };

  return (
    <ModalLayer label="이벤트" onRequestClose={close} isClosing={() => isClosing}>
      <View style={styles.window}>
        <TapOutside />
        <BottomSheet
          ref={sheet}
          {...sheetDefaults}
          index={0}
          snapPoints={[bottom + PICTURE_HEIGHT + BUTTONS_HEIGHT]}
          enableDynamicSizing={false}
          enablePanDownToClose={false}
          enableContentPanningGesture={false}
          handleComponent={null}
          backgroundStyle={styles.ground}
          backdropComponent={Backdrop}
          onAnimate={(_from, to) => to < 0 && onClosing()}
          onClose={onClosed}
        >
          <BottomSheetView>
            <SwipedPages
              width={screenWidth}
              height={PICTURE_HEIGHT}
              loops={false}
              onSnap={setPage}
              style={styles.carousel}
            >
              {banners.map((banner) => (
                <Pressable
                  key={banner.imageURL}
                  role="link"
                  aria-label="이벤트 보기"
                  style={styles.page}
                  onPress={() => openLink(banner)}
                >
                  <ServerImage source={banner.imageURL} contentFit="contain" priority="normal" style={styles.page} />
                </Pressable>
              ))}
            </SwipedPages>
            {banners.length > 1 && (
              <View style={styles.dots}>
                {banners.map((banner, index) => (
                  <View key={banner.imageURL} style={[styles.dot, index === page && styles.currentDot]} />
                ))}
              </View>
            )}
            <View style={styles.buttons}>
              <PressArea reach={12} onPress={closeForToday}>
                <Text style={styles.later}>오늘 그만 보기</Text>
              </PressArea>
              <PressArea reach={12} onPress={close}>
                <Text style={styles.close}>닫기</Text>
              </PressArea>
            </View>
          </BottomSheetView>
        </BottomSheet>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  carousel: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: "hidden" },
  ground: { borderRadius: RADIUS, backgroundColor: colors.white },
  page: { width: "100%", height: "100%" },
  dots: { flexDirection: "row", justifyContent: "center", gap: 5, marginTop: -22, height: 22 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.black, opacity: 0.3 },
  currentDot: { opacity: 1 },
  buttons: { flexDirection: "row", justifyContent: "space-between", marginHorizontal: 28, marginTop: 10 },
  later: { ...fonts.bodyText.medium14, color: colors.gray.gray600 },
  close: { ...fonts.bodyText.medium14, color: colors.black },
});
