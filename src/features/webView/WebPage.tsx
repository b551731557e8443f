import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "@/platform/webView";
import { originOf } from "@/platform/webView/origin";
import type { WebViewProps } from "@/platform/webView/types";
import { colors } from "@/tokens/colors";
import { FailureNotice } from "@/ui/failure/FailureNotice";

const NOT_LOADED = "화면을 불러오지 못했습니다.";

export type WebPageProps = Omit<WebViewProps, "source" | "failure"> & { address: string };

/** A web view that shows a notice if its page cannot be loaded. */
export function WebPage({ address, ...props }: WebPageProps) {
  const source = useMemo(() => ({ uri: address }), [address]);
  if (!originOf(address)) return <FailureNotice message={NOT_LOADED} style={styles.failure} />;
  return (
    <WebView
      {...props}
      source={source}
      failure={(reload) => <FailureNotice message={NOT_LOADED} onRetry={reload} style={styles.failure} />}
    />
  );
}

const styles = StyleSheet.create({ failure: { ...StyleSheet.absoluteFill, backgroundColor: colors.white } });
