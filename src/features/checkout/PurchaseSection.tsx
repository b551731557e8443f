import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface PurchaseTitleProps {
  title: string;
  /** Shown after the title. */
  subTitleNode?: ReactNode;
}

function PurchaseTitle({ title, subTitleNode }: PurchaseTitleProps) {
  return (
    <View style={styles.titleRow}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subTitleNode}
    </View>
  );
}

export function PurchaseSection({ title, subTitleNode, children }: PropsWithChildren<Partial<PurchaseTitleProps>>) {
  return (
    <View style={styles.section}>
      {title && <PurchaseTitle title={title} subTitleNode={subTitleNode} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20, borderTopWidth: 8, borderTopColor: colors.gray.gray200 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 4, marginBottom: 16 },
  title: { ...fonts.label.bold16, color: colors.gray.gray900 },
});
