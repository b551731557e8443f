import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CheckOptionBlack } from "@/assets/icons/checks";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import type { MomentLineup } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { styledView } from "@/ui/layout/styled";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** Contains the tiles, three per row. */
export const ModelTiles = styledView({
  flexDirection: "row",
  flexWrap: "wrap",
  columnGap: 12,
  rowGap: 10,
  paddingVertical: 20,
  paddingHorizontal: 23,
});

interface ModelTileProps {
  item: Pick<MomentLineup, "name" | "image">;
  /** Absent if a press opens something instead of selecting the model. */
  isActive?: boolean;
  /** Shown if the model has no picture. */
  placeholder?: ReactNode;
  onPress: () => void;
}

export function RenderItemComponent({ item: { name, image }, isActive, placeholder, onPress }: ModelTileProps) {
  return (
    <PressArea
      role={isActive === undefined ? "button" : "radio"}
      aria-checked={isActive}
      style={[styles.tile, isActive && styles.active]}
      onPress={onPress}
    >
      <View style={styles.picture}>
        {image ? (
          <ServerImage source={image.url} contentFit="cover" style={styles.picture} />
        ) : (
          (placeholder ?? <ImgPlaceholderSymbolC />)
        )}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {isActive && (
        <View style={styles.check}>
          <CheckOptionBlack width={14} />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: (screenWidth - 71) / 3,
    alignItems: "center",
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray.gray300,
  },
  active: { borderColor: colors.gray.gray900 },
  picture: { width: 80, height: 80, borderRadius: 2, alignItems: "center", justifyContent: "center" },
  name: { ...fonts.body.m13, textAlign: "center", color: colors.gray.gray900 },
  check: { position: "absolute", top: 3, right: 3 },
});
