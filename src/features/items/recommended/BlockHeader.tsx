import { StyleSheet, Text, View } from "react-native";
import { BtnArrowMoreBlack } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface BlockHeaderProps {
  title: string;
  onMore?: () => void;
  /** The arrow's label for screen readers. */
  moreLabel?: string;
}

/** The title of a block of items. The arrow is shown if `onMore` is given. */
export function BlockHeader({ title, onMore, moreLabel = `${title} 더보기` }: BlockHeaderProps) {
  return (
    <View style={styles.header}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {onMore && (
        <PressArea label={moreLabel} reach={20} onPress={onMore}>
          <BtnArrowMoreBlack />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    marginHorizontal: 20,
    marginBottom: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { ...fonts.label.semiBold17, flexShrink: 1, color: colors.gray.gray900 },
});
