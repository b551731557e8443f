import { type PropsWithChildren, useRef } from "react";
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";
import { colors } from "@/tokens/colors";

interface FilterChipRowProps {
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A row of chips that scrolls to the start when its content changes, because the reset button appears there. */
export function FilterChipRow({ style, contentStyle, children }: PropsWithChildren<FilterChipRowProps>) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollTo({ x: 0 })}
      style={[styles.row, { width }, style]}
      contentContainerStyle={[styles.chips, contentStyle]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, backgroundColor: colors.white },
  chips: { gap: 6 },
});
