import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { MomentFilterBrandModal } from "@/features/community/filter/brand/MomentFilterBrandModal";
import { NeedMainBrandScroll, useMomentFilterBrand } from "@/features/community/filter/brand/useMomentFilterBrand";
import { useLogFeedEvent } from "@/features/community/filter/useLogFeedEvent";
import { type MomentDesignerGroup, PcPdDesignerVar } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const TILE_SIZE = 72;
const GAP = 8;

/** The row of brands at the top of the feed. */
export function MomentFilterBrand() {
  const brands = useReactiveVar(PcPdDesignerVar).filter(({ tier }) => tier === "TIER_ONE");
  const { isSelectedBrand, onSelectBrand } = useMomentFilterBrand();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const scrolling = useScrollToBrand(brands.findIndex(({ id }) => isSelectedBrand(id, false)));
  const log = useLogFeedEvent();

  function select(id: string) {
    log(EnumBrazeEventIds.TapMomentFilterDesigner);
    onSelectBrand(id, setSheetOpen);
  }

  return (
    <View style={styles.band}>
      <ScrollView
        {...scrolling}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      >
        {brands.map((brand) => (
          <BrandTile
            key={brand.id}
            brand={brand}
            isChosen={isSelectedBrand(brand.id, isSheetOpen)}
            onPress={() => select(brand.id)}
          />
        ))}
      </ScrollView>
      <MomentFilterBrandModal isVisible={isSheetOpen} setIsVisible={setSheetOpen} />
    </View>
  );
}

/** Scrolls to the selected brand on request, and after it was added to the row. */
function useScrollToBrand(index: number) {
  const ref = useRef<ScrollView>(null);
  const isScrollRequested = useReactiveVar(NeedMainBrandScroll);
  const isFocused = useIsFocused();
  const x = Math.max(0, index) * (TILE_SIZE + GAP);

  useEffect(() => {
    // A covered screen cannot scroll.
    if (!isFocused || !isScrollRequested) return;
    ref.current?.scrollTo({ x });
    NeedMainBrandScroll(false);
  }, [isFocused, isScrollRequested, x]);

  return { ref, onContentSizeChange: () => ref.current?.scrollTo({ x }) };
}

function BrandTile(props: { brand: MomentDesignerGroup; isChosen: boolean; onPress: () => void }) {
  const { name, designerImage } = props.brand;
  return (
    <PressArea role="tab" label={name} aria-selected={props.isChosen} onPress={props.onPress}>
      <View style={styles.tile}>
        {designerImage?.url ? (
          <ServerImage source={designerImage.url} contentFit="contain" style={styles.picture} />
        ) : (
          <Text numberOfLines={3} style={styles.name}>
            {name.toUpperCase()}
          </Text>
        )}
      </View>
      <View style={[styles.underline, props.isChosen && styles.chosen]} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  band: { borderBottomWidth: 1, borderBottomColor: colors.gray.gray300, backgroundColor: colors.white },
  tiles: { gap: GAP, paddingHorizontal: 16 },
  tile: { width: TILE_SIZE, height: TILE_SIZE, alignItems: "center", justifyContent: "center" },
  picture: { width: 60, height: 60, borderRadius: 30 },
  name: { ...fonts.label.bold13, textAlign: "center", color: colors.gray.gray900 },
  underline: { height: 2 },
  chosen: { backgroundColor: colors.gray.gray900 },
});
