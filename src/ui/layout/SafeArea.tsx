import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";

export function SafeArea({ children }: PropsWithChildren) {
  return <SafeAreaView style={styles.frame}>{children}</SafeAreaView>;
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: colors.white } });
