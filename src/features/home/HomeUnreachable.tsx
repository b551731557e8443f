import { ScrollView, StyleSheet } from "react-native";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface Props {
  onRetry: () => void;
}

/** Shown when a page could not be loaded. Both the button and pull-to-refresh retry. */
export function HomeUnreachable({ onRetry }: Props) {
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}
    >
      <FailureNotice message="상품을 불러오지 못했습니다." onRetry={onRetry} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
