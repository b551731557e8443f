/*
 * Shows popular brands as round pictures in two rows. The brands come from an Apollo reactive
 * variable, so a new value redraws the section. A missing list shows skeletons, and an empty one
 * removes the section. Pressing a tile logs the tap and opens the brand's screen.
 */
import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { brandLabel } from "@/features/search/ranking/brandLabel";
import { useSetMostPopularBrands } from "@/features/search/ranking/useSetMostPopularBrands";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { mostPopularBrandsVar } from "@/state/search/searchSelection";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { SkeletonShortcutCardList } from "@/ui/loading/SkeletonShortcutCardList";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Taken from the variable's own type, so it follows any change there.
 */
type Brand = NonNullable<ReturnType<typeof mostPopularBrandsVar>>[number];

const BRANDS_PER_ROW = 5;

export function SearchMostPopularBrands() {
  const brands = useReactiveVar(mostPopularBrandsVar);
  // Has to stay above the early return, because hooks must run in the same order on each render.
  useSetMostPopularBrands();
  // For a missing list the length is undefined and not 0, so the section stays and shows its
  // skeletons.
  if (brands?.length === 0) return null;
  // Eight brands are split into five and three. With three brands the second row gets an empty
  // list, which draws an empty row and no skeleton.
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        많이 찾는 브랜드
      </Text>
      <BrandRow brands={brands?.slice(0, BRANDS_PER_ROW)} />
      <BrandRow brands={brands?.slice(BRANDS_PER_ROW)} />
    </View>
  );
}

function BrandRow({ brands }: { brands?: readonly Brand[] }) {
  if (!brands) return <SkeletonShortcutCardList marginTop={16} />;
  return (
    <View style={styles.row}>
      {brands.map((brand) => (
        <BrandTile key={brand.id} brand={brand} />
      ))}
    </View>
  );
}

function BrandTile({ brand: { id, name, localizedName, iconImages } }: { brand: Brand }) {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();

  function open() {
    // Without an id there is no screen to open, so the tap is not logged either.
    if (!id) return;
    logEvent({ event_id: EnumBrazeEventIds.tap_search_brand, designer: name });
    logEvent({
      event_id: EnumBrazeEventIds.tap_search_shortcut,
      screen: EnumAmplitudeReferral.SearchTabPage,
      designer: name,
    });
    navigate(EnumScreenNames.ScreenBrandEnd, { designerId: id, previousScreen: EnumScreenNames.SearchScreen });
  }

  return (
    <PressArea reach={{ top: 4, right: 4, bottom: 4, left: 4 }} style={styles.tile} onPress={open}>
      <View style={styles.frame}>
        <ServerImage source={iconImages?.[0]?.urlW1XH1} contentFit="cover" style={styles.picture} />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {brandLabel(localizedName)}
      </Text>
    </PressArea>
  );
}

/**
 * The 86 consists of 40 for the section's padding at both sides and 46 for the four gaps. A screen
 * of 390 gives (390 - 86) / 5 = 60.8.
 */
const DIAMETER = (screenWidth - 86) / 5;

/**
 * On a screen of 390 the column gap is 46 / 4 - 0.1 = 11.4. Five tiles and four gaps then take
 * 349.6 of the 350 available, and this slack keeps rounding from wrapping the fifth tile. The name
 * is 10 wider than its tile and centred, so it extends 5 into the space at each side.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 32, paddingBottom: 40, paddingHorizontal: 20 },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: (screenWidth - 40 - 5 * DIAMETER) / 4 - 0.1 },
  tile: { width: DIAMETER, alignItems: "center", paddingTop: 16 },
  frame: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.gray.gray300,
    borderRadius: DIAMETER / 2,
  },
  picture: { width: 56, height: 56, borderRadius: 28 },
  // Names of six letters are wider than the picture.
  name: { ...fonts.body.l12, marginTop: 6, minWidth: DIAMETER + 10, textAlign: "center", color: colors.gray.gray900 },
});
