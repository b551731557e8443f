/*
 * Lays out a brand's whole description over the banner picture, with a darkening gradient behind
 * its lower part and a button that collapses it. The open state belongs to the caller.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const black = (alpha: number) => `rgba(0, 0, 0, ${alpha})`;
/**
 * Eight evenly spaced stops, the first three transparent. At a height of 150 the darkening thus
 * starts about 43 from the gradient's top and reaches 0.8 at its bottom.
 */
const shade = [black(0), black(0), ...[0, 0.2, 0.5, 0.5, 0.6, 0.8].map(black)] as const;

interface BrandEndBannerDescriptionProps {
  description: string;
  /** Collapses the description. */
  handleShowMore: () => void;
}

/** The full description. The banner grows to fit it. */
export function BrandEndBannerDescription({ description, handleShowMore }: BrandEndBannerDescriptionProps) {
  const { top } = useSafeAreaInsets();
  if (!description) return null;

  // The padding keeps long text below the page header, whose bar takes 55 under the same inset.
  return (
    <View style={[styles.block, { paddingTop: top + 60 }]}>
      <LinearGradient pointerEvents="none" colors={shade} style={styles.shade} />
      <Text style={styles.words}>{description}</Text>
      <PressArea reach={20} style={styles.close} onPress={handleShowMore}>
        <Text style={styles.closeText}>닫기</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingBottom: 32 },
  shade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 150 },
  words: { ...fonts.body.l14, minHeight: 172, lineHeight: 22, color: "rgba(255, 255, 255, 0.9)" },
  close: { alignSelf: "flex-end", marginTop: 12 },
  closeText: { ...fonts.body.l13, textDecorationLine: "underline", color: colors.white },
});
