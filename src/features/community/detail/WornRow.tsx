import { useReactiveVar } from "@apollo/client/react";
import type { PropsWithChildren, Ref } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { PcPdDesignerVar } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";

/** A category's name, followed by the chips of its worn items. */
export function WornRow({
  categoryName,
  ref,
  children,
}: PropsWithChildren<{ categoryName: string; ref?: Ref<ScrollView> }>) {
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.cells}
    >
      <Text style={styles.category}>{categoryName}</Text>
      {children}
    </ScrollView>
  );
}

export interface WornItemInfo {
  designerId: string;
  designerName: string;
  lineupName?: string | null;
  image?: { url: string } | null;
}

/** A chip with the picture and names of a worn item, followed by `children`. */
export function CategoryItemView({ item, children }: PropsWithChildren<{ item: WornItemInfo }>) {
  const brand = useReactiveVar(PcPdDesignerVar).find(({ id }) => id === item.designerId);
  const url = item.image?.url || brand?.designerImage?.url;
  const isLogo = !item.image?.url || item.image.url.includes("DESIGNER");

  return (
    <View style={styles.chip}>
      {url ? <ServerImage source={url} style={[styles.picture, isLogo && styles.logo]} /> : null}
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.brand}>
          {item.designerName}
        </Text>
        {item.lineupName ? (
          <Text numberOfLines={1} style={styles.model}>
            {item.lineupName}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginBottom: 10 },
  cells: { alignItems: "center", gap: 8, paddingHorizontal: 16 },
  category: { ...fonts.body.m14, width: 54, color: colors.gray.gray600 },
  chip: {
    height: 46,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 8,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray300,
    backgroundColor: colors.gray.gray100,
  },
  picture: { width: 30, height: 30 },
  logo: { borderRadius: 15, backgroundColor: colors.white },
  names: { maxWidth: 130 },
  brand: { ...fonts.body.b10, textTransform: "uppercase", color: colors.gray.gray800 },
  model: { ...fonts.body.l12, color: colors.gray.gray600 },
});
