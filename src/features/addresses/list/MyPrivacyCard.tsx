/*
 * Renders a card with a title, text lines and an options button. The button lies beside the
 * pressable content, not inside it, so the two presses stay separate.
 */
import { StyleSheet, Text, View } from "react-native";
import { BtnHeaderOptionBlack } from "@/assets/icons/header";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface MyPrivacyCardProps {
  title: string;
  /** Marks the default address or account. */
  badge?: string;
  /**
   * Empty strings are dropped before the lines are joined, so an address without a detail leaves
   * no blank line.
   */
  lines: readonly string[];
  /** The last line, in gray. */
  footnote?: string;
  /** If absent, only the options button can be pressed. */
  onPress?: () => void;
  onPressOptions: () => void;
}

/** Shows an address or a payout account. */
export function MyPrivacyCard({ title, badge, lines, footnote, onPress, onPressOptions }: MyPrivacyCardProps) {
  // Without `onPress`, a plain `View` takes the place of the press area, so the content does not
  // act as a button.
  const Content = onPress ? PressArea : View;
  return (
    <View role="listitem" style={styles.card}>
      <Content style={styles.content} onPress={onPress}>
        <View style={styles.titleLine}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {badge && <Text style={styles.badge}>{badge}</Text>}
        </View>
        <Text style={styles.lines}>{lines.filter(Boolean).join("\n")}</Text>
        {footnote ? <Text style={styles.footnote}>{footnote}</Text> : null}
      </Content>
      <PressArea label={`${title} 더보기`} style={styles.options} onPress={onPressOptions}>
        <BtnHeaderOptionBlack />
      </PressArea>
    </View>
  );
}

/**
 * The options button is 40 wide and reaches 10 beyond the card's right edge, so it covers the last
 * 30 of the card. The title line keeps 40 free, which leaves a gap of 10 even for a long,
 * truncated title.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  content: { gap: 6, paddingVertical: 20 },
  titleLine: { flexDirection: "row", alignItems: "center", gap: 6, marginRight: 40 },
  title: { ...fonts.body.b16, flexShrink: 1, color: colors.gray.gray900 },
  badge: {
    ...fonts.body.s11,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: "hidden",
    color: colors.red.red800,
    backgroundColor: colors.red.red100,
  },
  lines: { ...fonts.body.l15, color: colors.gray.gray900 },
  footnote: { ...fonts.body.l14, color: colors.gray.gray600 },
  options: {
    position: "absolute",
    top: 11,
    right: -10,
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
  },
});
