import type { PropsWithChildren, Ref } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** The scrollable category tabs above a list. */
export function CategoryTabs({ ref, children }: PropsWithChildren<{ ref?: Ref<ScrollView> }>) {
  return (
    <ScrollView
      ref={ref}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {children}
    </ScrollView>
  );
}

interface CategoryTabProps {
  name: string;
  isActive: boolean;
  onPress: () => void;
}

export function CategoryTab({ name, isActive, onPress }: CategoryTabProps) {
  return (
    <PressArea role="tab" aria-selected={isActive} reach={{ left: 8, right: 8 }} style={styles.tab} onPress={onPress}>
      <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
      {isActive && <View style={styles.bar} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300, backgroundColor: colors.white },
  tabs: { height: 42, gap: 18, paddingHorizontal: 16 },
  tab: { justifyContent: "center" },
  name: { ...fonts.body.m14, color: colors.gray.gray600 },
  activeName: { fontFamily: fonts.body.b14.fontFamily, color: colors.gray.gray900 },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0, height: 2, backgroundColor: colors.gray.gray900 },
});
