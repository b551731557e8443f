import { StyleSheet } from "react-native";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** Replaces a block of recommended items that could not be loaded. */
export function RecommendationsFailed({ onRetry }: { onRetry: () => unknown }) {
  return <FailureNotice message="추천 상품을 불러오지 못했습니다." onRetry={onRetry} isInline style={styles.notice} />;
}

const styles = StyleSheet.create({ notice: { paddingHorizontal: 20 } });
