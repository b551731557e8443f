import { StyleSheet, Text, View } from "react-native";
import { IconRejectLargeRed } from "@/assets/icons/notices";
import { currentSession } from "@/features/selling/saving/draftSession";
import { useDraft } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";

const COPIED =
  "사유 : 해당 상품의 거래가 취소되어 더이상 노출되고 있지 않습니다. 계속 판매하시려면 판매글을 다시 업로드해주세요.";

/** Explains why an item was moved back to the drafts, or why the form does not show what was saved. */
export function WarningBanner() {
  const reason = useDraft(({ status, rejectReason }) => (status === "REJECTED" ? rejectReason : undefined));
  const isCopied = useDraft(({ isCopiedItem }) => isCopiedItem);
  const hasLoadFailed = useDraft((draft) => draft.hasLoadFailed);
  return (
    <>
      {hasLoadFailed && (
        <FailureNotice
          message="저장된 내용을 불러오지 못했습니다."
          onRetry={() => currentSession()?.autosave.flush()}
          isInline
          style={styles.failure}
        />
      )}
      {reason ? <Banner title="판매글이 검수에서 미승인되었습니다." line={reason} /> : null}
      {isCopied && <Banner title="판매글을 다시 업로드해주세요." line={COPIED} />}
    </>
  );
}

function Banner({ title, line }: { title: string; line: string }) {
  return (
    <View role="alert" style={styles.banner}>
      <IconRejectLargeRed />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { paddingHorizontal: 20 },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
    backgroundColor: colors.red.red100,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.label.bold14, color: colors.red.red800 },
  line: { ...fonts.bodyText.regular13, color: colors.red.red800 },
});
