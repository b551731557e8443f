import type { PropsWithChildren, Ref } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface BrandImageRowProps {
  ref?: Ref<ScrollView>;
  gap: number;
}

/** The scrollable row of the main brands. */
export function BrandImageRow({ ref, gap, children }: PropsWithChildren<BrandImageRowProps>) {
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      style={styles.row}
      contentContainerStyle={[styles.discs, { gap }]}
    >
      {children}
    </ScrollView>
  );
}

interface BrandImageProps {
  name: string;
  imageUrl?: string;
  diameter: number;
  /** Omit it where the picture acts as a button, not as a check box. */
  isChosen?: boolean;
  onPress: () => void;
}

export function BrandImage({ name, imageUrl, diameter, isChosen, onPress }: BrandImageProps) {
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <PressArea
      label={name}
      role={isChosen === undefined ? "button" : "checkbox"}
      aria-checked={isChosen}
      style={[styles.disc, circle]}
      onPress={onPress}
    >
      <ServerImage source={imageUrl} priority="normal" contentFit="cover" style={circle} />
      {isChosen && <View style={[styles.ring, circle]} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 8, borderBottomColor: colors.gray.gray200 },
  discs: { paddingHorizontal: 20, paddingBottom: 16 },
  disc: { overflow: "hidden", backgroundColor: colors.gray.gray200 },
  ring: { position: "absolute", borderWidth: 2, borderColor: colors.gray.gray900 },
});
