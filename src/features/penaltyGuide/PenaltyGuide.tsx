/*
 * Shows the penalty policy in two kinds of sheet, which share `PenaltyGuide` and differ only in
 * where the close handler comes from. The query's state decides what stands below the header: a
 * spinner, a notice with a retry, or the policy's web page.
 */
import { useQuery } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import { USER_GET_PENALTY_TERMS } from "@/api/graphql/documents/purchase";
import { WebPage } from "@/features/webView/WebPage";
import { PENALTY_POLICY } from "@/navigation/links/webPages";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { ClosingHeader } from "@/ui/header/ClosingHeader";
import { Spinner } from "@/ui/loading/Spinner";
import type { BottomModalProps, StackedSheetProps } from "@/ui/overlay/contents";
import { t } from "@/ui/strings/texts";

export function PushOntoModalPenaltyGuide({ cancel }: Pick<StackedSheetProps, "cancel">) {
  return <PenaltyGuide onClose={cancel} />;
}

/**
 * `close()` returns the handler, whereas `cancel` above is the handler itself.
 */
export function ModalPenaltyGuide({ close }: BottomModalProps) {
  return <PenaltyGuide onClose={close()} />;
}

/** Shows the policy's web page if the server returns penalty terms. The returned terms themselves are not shown. */
function PenaltyGuide({ onClose }: { onClose: () => void }) {
  const { data, loading, refetch } = useQuery(USER_GET_PENALTY_TERMS);
  // An answer without terms gets the same notice as a failed request, since both end without
  // `userGetPenaltyTerms`.
  const withoutTerms = loading ? (
    <Spinner />
  ) : (
    <FailureNotice message="정책을 불러오지 못했습니다." onRetry={() => refetch().catch(() => undefined)} />
  );
  return (
    <>
      <ClosingHeader title={t("penalty_policy")} onClose={onClose} />
      <View style={styles.fill}>{data?.userGetPenaltyTerms ? <ScreenWebViewPenaltyTerms /> : withoutTerms}</View>
    </>
  );
}

/**
 * The page starts to load only after the query has answered, so it needs a spinner of its own.
 */
function ScreenWebViewPenaltyTerms() {
  return <WebPage address={PENALTY_POLICY} style={styles.fill} loading={<Spinner />} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
