/*
 * Renders the search bar, whose look and actions depend on whether there is a keyword. Without one
 * it shows a magnifier, the placeholder and the shortcuts. With one it shows a back icon, the
 * keyword and a clear button, and the shortcuts go away. State and handlers all come from one
 * hook, so this component only chooses what to draw.
 */
import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BtnDeleteSearch, IconSearchMagnifier, IcSearchBack } from "@/assets/icons/search";
import { SEARCH_PLACEHOLDER } from "@/features/search/entry/SearchRelatedHeader";
import { SearchNoti } from "@/features/search/results/SearchNoti";
import { useSearchHeader } from "@/features/search/results/useSearchHeader";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { searchBarStyles } from "@/ui/header/searchBar.styles";
import { HiddenHeading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

export function SearchHeader() {
  // The keyword has to be an empty string when there is none. Some checks below test for
  // truthiness and others compare with "", so undefined would show the placeholder and the clear
  // button together and hide the shortcuts.
  const { keyword, onTouchInput, onPressSearchBarIcon, onPressClearIcon } = useSearchHeader();
  return (
    <View style={searchBarStyles.bar}>
      <HiddenHeading>검색</HiddenHeading>
      <View style={searchBarStyles.box}>
        <PressArea
          label={keyword ? "전체 상품으로 돌아가기" : "검색"}
          reach={{ top: 14, right: 4, bottom: 14, left: 12 }}
          onPress={onPressSearchBarIcon}
        >
          {keyword ? <IcSearchBack width={20} /> : <IconSearchMagnifier />}
        </PressArea>
        {/* Looks like a text field, but opens the screen with the real one. */}
        <PressArea role="link" style={styles.field} onPress={onTouchInput}>
          <Text numberOfLines={1} style={[styles.keyword, !keyword && styles.placeholder]}>
            {keyword || SEARCH_PLACEHOLDER}
          </Text>
        </PressArea>
        {keyword !== "" && (
          <PressArea
            label="검색어 지우기"
            reach={{ top: 14, right: 10, bottom: 14, left: 6 }}
            onPress={onPressClearIcon}
          >
            <BtnDeleteSearch />
          </PressArea>
        )}
      </View>
      <SearchNoti isHidden={keyword !== ""} screen={EnumAmplitudeReferral.SearchMain} />
    </View>
  );
}

/**
 * The field takes the width that the icons leave and the full height of the box, so a press beside
 * a short keyword counts too. A long keyword is cut to one line and does not push the clear button
 * out.
 */
const styles = StyleSheet.create({
  field: { flex: 1, minWidth: 0, height: "100%", justifyContent: "center" },
  keyword: { ...fonts.body.m14, color: colors.gray.gray900 },
  placeholder: { color: colors.gray.gray500 },
});
