import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** A comment in a speech bubble that points up at the card's author row. */
export const CommentToolTip = memo(function CommentToolTip(props: { comment: string; onPress: () => void }) {
  return (
    <PressArea style={styles.bubble} onPress={props.onPress}>
      <View style={styles.arrow} />
      <Text numberOfLines={3} style={styles.comment}>
        {props.comment}
      </Text>
    </PressArea>
  );
});

const bubbleColors = { borderColor: colors.gray.gray300, backgroundColor: colors.white };

const styles = StyleSheet.create({
  bubble: { ...bubbleColors, marginTop: 8, paddingVertical: 8, paddingHorizontal: 10, borderWidth: 1, borderRadius: 2 },
  arrow: {
    ...bubbleColors,
    position: "absolute",
    top: -5,
    right: 16,
    width: 8,
    height: 8,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    transform: [{ rotate: "45deg" }],
  },
  comment: { ...fonts.body.l14, color: colors.gray.gray800 },
});
