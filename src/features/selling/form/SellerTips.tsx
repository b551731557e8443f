import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { SELLER_TIPS } from "@/navigation/links/webPages";
import { hideKeyboard } from "@/platform/keyboard";
import { isNoLongerDraft, useDraft } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const ENOUGH_PHOTOS = 3;

/** Tips for good photos, or the reason why the photos can no longer be changed. */
export function SellerTips() {
  const hasStatus = useDraft(({ status }) => status !== undefined);
  const isLocked = useDraft(isNoLongerDraft);
  if (!hasStatus) return null;
  return isLocked ? <PhotosLockedNote /> : <Tips />;
}

function PhotosLockedNote() {
  return (
    <View style={styles.note}>
      <Text style={styles.plain}>*</Text>
      <Text style={[styles.plain, styles.noteText]}>
        거래 진행 시 사진 위조 방지를 위해, 이미 업로드 된 사진은 삭제 및 추가가 불가능합니다. 해당 판매글의 사진 삭제
        및 추가를 원하시면 자주묻는질문(FAQ)을 확인해주세요.
      </Text>
    </View>
  );
}

function Tips() {
  const logEvent = useLogEvent();
  const hasFewPhotos = useDraft(({ extraImages = [] }) => extraImages.length < ENOUGH_PHOTOS);

  function openTips() {
    hideKeyboard();
    handleOpenBottomWebview(SELLER_TIPS, "상품 등록 TIP");
    logEvent({ event_id: EnumBrazeEventIds.tap_sell_tip, screen: "upload_draft_page" });
  }

  return (
    <View style={styles.tips}>
      {hasFewPhotos && (
        <Text style={styles.plain}>
          판매 사진을<Text style={styles.bold}>{" 3장 이상 "}</Text>등록시,<Text style={styles.bold}>{" 30%"}</Text>더
          잘 팔립니다.
        </Text>
      )}
      <PressArea role="link" reach={10} onPress={openTips}>
        <Text style={styles.link}>판매가 더 잘되는 사진 촬영 Tip</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { alignItems: "flex-start", gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  plain: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  bold: { ...fonts.label.bold13, color: colors.gray.gray900 },
  link: { ...fonts.bodyText.medium13, color: colors.red.red800, textDecorationLine: "underline" },
  note: {
    flexDirection: "row",
    gap: 4,
    marginHorizontal: 20,
    marginBottom: 12,
    padding: 12,
    backgroundColor: colors.gray.gray100,
  },
  noteText: { flex: 1 },
});
