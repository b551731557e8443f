import { ScrollView, StyleSheet } from "react-native";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface Props {
  onRetry: () => void;
}

/** Says that there is nothing to show yet. Pulling asks again, as does the button. */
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
