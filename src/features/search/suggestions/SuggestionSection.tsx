import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function SuggestionSection({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20, paddingHorizontal: 20 },
  title: { ...fonts.body.b13, paddingBottom: 6, color: colors.gray.gray600 },
});
