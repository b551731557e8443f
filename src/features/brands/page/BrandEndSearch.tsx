/*
 * Renders a controlled text field whose text lives in the caller's `selection`, not here. Each
 * edit goes straight to `typeKeyword`, and the clear button uses the same path with an empty
 * string. `useBrandEndSearch` adds what surrounds the text: the placeholder, the focus flag and
 * the analytics events. Submitting therefore changes no keyword and only logs the current one.
 */
import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BtnDeleteSearch, IconSearchMagnifier } from "@/assets/icons/search";
import { buildSettings } from "@/config/appConfig";
import type { BrandSelection } from "@/features/brands/page/useBrandSelection";
import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const screen = EnumAmplitudeReferral.DesignerEndPage;

/**
 * Stays empty until the brand's name is known, so the hint does not switch from one text to the
 * other during loading.
 */
function placeholderOf(brand?: { id: string; name: string } | null): string {
  if (!brand?.name) return "";
  // Compares the brand's id with the values of the configured map, not with its keys. Brands found
  // there get a hint that contains their name, and the others get the general one.
  const isNamed = Object.values(buildSettings.brandsWithModels).includes(brand.id);
  return isNamed ? `${brand.name} 안에서 상품을 검색해보세요!` : "제품명, 사이즈 등을 검색하세요.";
}

/** The search field for one brand's items. */
export function BrandEndSearch({ designerId, selection }: { designerId: string; selection: BrandSelection }) {
  const { inputKeyword, typeKeyword } = selection;
  const { placeHolderText, searchInputFocus, onHandleFocus, onHandleBlur, onHandleSubmitEditing } = useBrandEndSearch(
    designerId,
    inputKeyword,
  );

  // The right side has three states: the clear button while there is text, the magnifier while the
  // field is empty and unfocused, and nothing while it is empty and focused.
  return (
    <View style={styles.field}>
      <TextInput
        aria-label="브랜드 안에서 검색"
        returnKeyType="search"
        placeholder={placeHolderText}
        placeholderTextColor={colors.gray.gray600}
        value={inputKeyword}
        onChangeText={typeKeyword}
        onFocus={onHandleFocus}
        onBlur={onHandleBlur}
        onSubmitEditing={onHandleSubmitEditing}
        style={styles.input}
      />
      {inputKeyword !== "" && (
        <PressArea label="검색어 지우기" reach={14} onPress={() => typeKeyword("")}>
          <BtnDeleteSearch />
        </PressArea>
      )}
      {inputKeyword === "" && !searchInputFocus && <IconSearchMagnifier />}
    </View>
  );
}

/**
 * `keyword` is the text of the current render, so the submit event logs what the field shows at
 * that moment.
 */
function useBrandEndSearch(designerId: string, keyword: string) {
  const { designerData } = useBrandFollow({ designerId });
  const [searchInputFocus, setFocus] = useState(false);
  const logEvent = useLogEvent();

  return {
    placeHolderText: placeholderOf(designerData),
    searchInputFocus,
    // Logs on every focus, so leaving the field and returning to it counts as another tap.
    onHandleFocus() {
      logEvent({ event_id: EnumBrazeEventIds.TapSearchBar, screen });
      setFocus(true);
    },
    onHandleBlur: () => setFocus(false),
    onHandleSubmitEditing: () => logEvent({ event_id: EnumBrazeEventIds.TapSearchReturn, screen, keyword }),
  };
}

const styles = StyleSheet.create({
  field: {
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    marginTop: 20,
    marginBottom: 12,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.gray.gray200,
  },
  input: { ...fonts.body.l14, flex: 1, minWidth: 0, height: "100%", color: colors.gray.gray900, outlineWidth: 0 },
});
