import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { ImgReviewExamplePhoto } from "@/assets/images/styleGuide";
import { EnumScreenNames } from "@/config/screenNames";
import { PhotoStrip } from "@/features/postWriting/pieces/PhotoStrip";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { MOMENT_IMAGE_LIMIT } from "@/state/slices/momentImages";
import {
  handleClearMomentImageVar,
  handleDeleteMomentSelectedImages,
  handlePressMomentMultipleImagesButton,
  momentImageVar,
} from "@/state/writing/reviewImages";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { PressArea } from "@/ui/press/PressArea";

function openGuide() {
  hideKeyboard();
  handleOpenBottomModal(EnumBottomModalCategory.WriteReviewGuide);
}

/** Photos can be added only after all published ones are deleted, because they are replaced together. */
export function ReviewImageRegister({ postId }: { postId?: string }) {
  const navigate = useTypeCastedNavigate();
  const { selectedImages, isPressedMultipleImagesButton } = useReactiveVar(momentImageVar);
  const canAdd = selectedImages.length < MOMENT_IMAGE_LIMIT && selectedImages.every(({ localImage }) => localImage);

  // Skip photos that were selected in the gallery but are not uploaded yet.
  const photos = selectedImages.flatMap((entry) => {
    const stored = entry.serverUploadImage;
    if (!stored) return [];
    return {
      key: stored.serverImageId,
      url: stored.serverURI,
      onDelete: () => handleDeleteMomentSelectedImages(entry),
    };
  });

  const [hadPhoto, setHadPhoto] = useState(false);
  if (photos.length > 0 && !hadPhoto) setHadPhoto(true);

  function openGallery() {
    hideKeyboard();
    if (selectedImages.length === 0) handleClearMomentImageVar();
    if (selectedImages.length > 1 && !isPressedMultipleImagesButton) handlePressMomentMultipleImagesButton();
    navigate(EnumScreenNames.ScreenReviewImageGallery, { postId });
  }

  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.title}>사진</Text>
        <PressArea reach={12} style={styles.guide} onPress={openGuide}>
          <Text style={styles.small}>작성 가이드</Text>
          <IconInfo14Gray />
        </PressArea>
      </View>
      {!hadPhoto && <ReviewTipBanner />}
      <PhotoStrip photos={photos} onAdd={canAdd ? openGallery : undefined} />
    </View>
  );
}

function ReviewTipBanner() {
  return (
    <View style={styles.tip}>
      <ImgReviewExamplePhoto width={60} />
      <View style={styles.tipTexts}>
        <View style={styles.guide}>
          <IconInfo14Gray />
          <Text style={styles.tipTitle}>스타일 리뷰 작성 예시</Text>
        </View>
        <Text style={styles.small}>상품을 착용한 스타일이 잘 보이도록 촬영한 사진을 등록해 주세요.</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", justifyContent: "space-between", paddingTop: 20, paddingHorizontal: 16 },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  guide: { flexDirection: "row", alignItems: "center", gap: 4 },
  small: { ...fonts.body.l13, color: colors.gray.gray700 },
  tip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    backgroundColor: colors.gray.gray100,
  },
  tipTexts: { flex: 1, gap: 4 },
  tipTitle: { ...fonts.body.b13, color: colors.gray.gray900 },
});
