import { type PropsWithChildren, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { BtnArrowDropdownDownGray, BtnArrowDropdownUpGray } from "@/assets/icons/arrows";
import { colors as designColors } from "@/tokens/designColors";
import { PressArea } from "@/ui/press/PressArea";

const EXPAND_MS = 300;

/** A row that expands to show its body. */
export function AccordianItem({ Title, Body }: { Title: ReactNode; Body: ReactNode }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.item}>
      <PressArea aria-expanded={isExpanded} style={styles.row} onPress={() => setIsExpanded(!isExpanded)}>
        {Title}
        {isExpanded ? <BtnArrowDropdownUpGray /> : <BtnArrowDropdownDownGray />}
      </PressArea>
      <AccordianItemBody isExpanded={isExpanded}>{Body}</AccordianItemBody>
    </View>
  );
}

/** The content is always rendered, so that its height is known before it expands. */
function AccordianItemBody({ isExpanded, children }: PropsWithChildren<{ isExpanded: boolean }>) {
  const fullHeight = useSharedValue(0);
  const heightStyle = useAnimatedStyle(() => ({
    height: withTiming(isExpanded ? fullHeight.get() : 0, { duration: EXPAND_MS }),
  }));

  return (
    <Animated.View aria-hidden={!isExpanded} style={[styles.window, heightStyle]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => fullHeight.set(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderBottomColor: designColors.Gray[20] },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 24 },
  window: { overflow: "hidden" },
  content: { position: "absolute", top: 0, width: "100%" },
});
