import type { PropsWithChildren } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function EmptyNotice({ title, hint, children }: PropsWithChildren<{ title?: string; hint: string }>) {
  const { height } = useWindowDimensions();

  return (
    <View style={[styles.area, { height: height * 0.3 }]}>
      {title && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.hint}>{hint}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center", gap: 8 },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  hint: { ...fonts.body.l14, textAlign: "center", color: colors.gray.gray600 },
});
