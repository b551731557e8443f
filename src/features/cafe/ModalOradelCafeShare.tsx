import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { USER_LIST_ORADEL_CAFE_BOARD_URL } from "@/api/graphql/documents/community";
import { type CafeBoardLink, PickerNaverCafes } from "@/features/cafe/PickerNaverCafes";
import { useCafePosting } from "@/features/cafe/useCafePosting";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { useTapGuard } from "@/ui/timing/useTapGuard";

const steps = [
  "원하는 게시판 선택 후 하단의 ‘게시하기' 버튼을 눌러주세요.",
  "네이버 카페 로그인이 안되어 있으면, 1회 인증 후 카페로 게시글이 자동 복사됩니다.",
];

const WARNING =
  "베스크 명품 거래 카페 회원이 아니거나 등급 요건이 안되시는 경우 판매글 복사가 안될 수 있습니다. 동일 게시글을 중복으로 여러번 옮기실 경우 불이익 또는 제한이 있을 수 있습니다.";

/** Posts the seller's item to a board of the community cafe. */
export function ModalOradelCafeShare({ cancel }: StackedSheetProps) {
  const { data, error, refetch } = useQuery(USER_LIST_ORADEL_CAFE_BOARD_URL, { fetchPolicy: "cache-and-network" });
  const [board, setBoard] = useState<CafeBoardLink>();
  const postTo = useCafePosting();
  const logEvent = useLogEvent();
  // Ignores a second press while the sheet is closing.
  const guard = useTapGuard();

  const reload = () => refetch().catch(() => undefined);

  function send() {
    if (!board) return;
    cancel();
    void postTo(board);
    logEvent({ event_id: EnumBrazeEventIds.TapShareToOradelUpload, category: board.name });
  }

  return (
    <View>
      <BottomSheetHeaderGeneral title="게시판 선택하기" />
      <View style={styles.content}>
        {error && !data ? (
          <FailureNotice message="게시판을 불러오지 못했습니다." onRetry={reload} isInline />
        ) : (
          <PickerNaverCafes
            options={data?.userListOradelCafeBoardUrl ?? []}
            selectedLinkModel={board}
            setSelectedLinkModel={setBoard}
          />
        )}
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <View key={step} style={[styles.step, index > 0 && styles.nextStep]}>
              <Text style={styles.badge}>Step {index + 1}.</Text>
              <Text style={styles.text}>{step}</Text>
            </View>
          ))}
        </View>
        <View style={styles.warning}>
          <Text style={[styles.badge, styles.warningBadge]}>주의</Text>
          <Text style={[styles.text, styles.warningText]}>{WARNING}</Text>
        </View>
      </View>
      <FixedBottomSheetCTA btnName="게시하기" disabled={!board} onPress={() => guard(send)} />
    </View>
  );
}

const rule = colors.gray.gray300;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, zIndex: 1 },
  steps: { marginTop: 20, borderTopWidth: 1, borderBottomWidth: 1, borderColor: rule },
  step: { alignItems: "flex-start", gap: 6, paddingVertical: 14 },
  nextStep: { borderTopWidth: 1, borderTopColor: rule },
  badge: {
    ...fonts.bodyText.medium11,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: "hidden",
    color: colors.gray.gray700,
    backgroundColor: colors.gray.gray200,
  },
  text: { ...fonts.bodyText.regular14, color: colors.gray.gray900 },
  warning: { flexDirection: "row", alignItems: "flex-start", gap: 8, paddingVertical: 16 },
  warningBadge: { color: colors.red.red800, backgroundColor: colors.red.red100 },
  warningText: { ...fonts.bodyText.regular12, flex: 1, color: colors.gray.gray700 },
});
