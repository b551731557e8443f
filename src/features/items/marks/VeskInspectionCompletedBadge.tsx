import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";

/** The corner label of consigned items. */
export const VeskInspectionCompletedBadge = memo(function VeskInspectionCompletedBadge(props: {
  isInspected?: boolean | null;
}) {
  return props.isInspected ? <Text style={styles.label}>위탁상품</Text> : null;
});

const styles = StyleSheet.create({
  label: {
    position: "absolute",
    top: 8,
    left: 8,
    zIndex: 1,
    paddingHorizontal: 5,
    paddingVertical: 3,
    borderRadius: 2,
    overflow: "hidden",
    fontFamily: "Pretendard-SemiBold",
    fontSize: 10,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: colors.black,
  },
});
