import { useNavigation } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { Contained } from "@/ui/failure/Contained";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** A screen that throws, or whose code does not come, leaves the app standing and the person a way on. */
export function ContainedScreen({ children }: PropsWithChildren) {
  return <Contained fallback={(retry) => <ScreenFailed retry={retry} />}>{children}</Contained>;
}

function ScreenFailed({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  return (
    <FailureNotice
      message="화면을 불러오지 못했습니다."
      onRetry={retry}
      onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: "#fff" } });
