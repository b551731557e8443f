/*
 * Draws a titled row of keyword chips that scrolls sideways. The caller passes the chips as
 * children and owns the scroll ref, which the row attaches and uses to correct its position. A
 * chip places its own children beside the pressable label and not inside it, so a delete button
 * there does not also trigger the label's press.
 */
import type { PropsWithChildren, ReactNode, RefObject } from "react";
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface KeywordChipRowProps {
  title: string;
  /** Shown to the right of the title. */
  action?: ReactNode;
  /**
   * Created by the caller. The row attaches it to its ScrollView.
   */
  scroller: RefObject<ScrollView | null>;
}

/** A scrollable row of chips with a title. It scrolls back to the start when all chips fit into the window. */
export function KeywordChipRow({ title, action, scroller, children }: PropsWithChildren<KeywordChipRowProps>) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      <ScrollView
        ref={scroller}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        onContentSizeChange={(contentWidth) => {
          // The content width includes the padding of 20 at both ends. In a window of 390,
          // deleting chips until the content shrinks from 600 to 300 could leave an old offset, so
          // the row returns to 0. At exactly 390 nothing happens.
          if (contentWidth < width) scroller.current?.scrollTo({ x: 0 });
        }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

interface KeywordChipProps {
  keyword: string;
  onPress: () => void;
}

export function KeywordChip({ keyword, onPress, children }: PropsWithChildren<KeywordChipProps>) {
  return (
    <View style={styles.chip}>
      <PressArea reach={{ top: 6, bottom: 6 }} style={styles.label} onPress={onPress}>
        <Text style={styles.keyword}>{keyword}</Text>
      </PressArea>
      {children}
    </View>
  );
}

/**
 * The chip's radius of 17 is half its height of 34, which makes the ends round.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  chips: { gap: 6, paddingHorizontal: 20 },
  chip: {
    height: 34,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colors.gray.gray300,
    borderRadius: 17,
  },
  label: { height: "100%", justifyContent: "center", paddingHorizontal: 14 },
  keyword: { ...fonts.body.l14, color: colors.gray.gray900 },
});
