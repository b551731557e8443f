import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ImgMomentGuide01, ImgMomentGuide02, ImgMomentGuide03 } from "@/assets/images/styleGuide";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { CloseSheetGrayButton } from "@/ui/overlay/popup/blocks";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";

const PAGES = [
  { title: "럭셔리 OOTD", text: "럭셔리와 함께 한 순간을 보여주세요.", Picture: ImgMomentGuide01 },
  { title: "럭셔리 제품", text: "제품만 보여주셔도 괜찮아요.", Picture: ImgMomentGuide02 },
  { title: "아이템 등록", text: "사진 속 아이템을 함께 등록해주세요.", Picture: ImgMomentGuide03 },
];

const PICTURE_WIDTH = screenWidth - 55;
const TEXTS_HEIGHT = 54;
const GAP = 45;

/** Explains what to post. Opens once per device, in the first gallery that the user opens. */
export function BottomSheetMomentUploadGuide() {
  const [isVisible, setIsVisible] = useState(
    () => VeskStorage.getBoolean(VeskStorageIds.IsSeenSnsUploadGuide) !== true,
  );
  const [page, setPage] = useState(0);
  useEffect(() => {
    VeskStorage.set(VeskStorageIds.IsSeenSnsUploadGuide, true);
  }, []);

  const close = () => setIsVisible(false);

  return (
    <BottomSheetLBGeneral isVisible={isVisible} onPress={close}>
      <CloseSheetGrayButton onPress={close} />
      <Text style={styles.heading}>STYLE GUIDE</Text>
      <View style={styles.pages}>
        <SwipedPages
          loops={false}
          width={screenWidth}
          height={TEXTS_HEIGHT + GAP + PICTURE_WIDTH * 0.75}
          onPage={setPage}
        >
          {PAGES.map(({ title, text, Picture }) => (
            <View key={title} style={styles.page}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
              <Picture width={PICTURE_WIDTH} />
            </View>
          ))}
        </SwipedPages>
        <View pointerEvents="none" style={styles.dots}>
          {PAGES.map(({ title }, index) => (
            <View key={title} style={[styles.dot, index === page && styles.currentDot]} />
          ))}
        </View>
      </View>
    </BottomSheetLBGeneral>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...fonts.cormorant.b15,
    marginVertical: 14,
    letterSpacing: 2,
    textAlign: "center",
    color: colors.gray.gray700,
  },
  pages: { marginBottom: 28 },
  page: { alignItems: "center" },
  title: { ...fonts.title.m20, color: colors.gray.gray900 },
  text: { ...fonts.body.l14, marginTop: 4, marginBottom: GAP, color: colors.gray.gray700 },
  dots: { position: "absolute", top: TEXTS_HEIGHT + GAP / 2 - 3, alignSelf: "center", flexDirection: "row", gap: 5 },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: colors.gray.gray400 },
  currentDot: { width: 10, backgroundColor: colors.gray.gray900 },
});
