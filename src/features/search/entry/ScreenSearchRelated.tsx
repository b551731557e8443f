/*
 * Puts the search header above one list, in which the sellers are the rows and the keywords or
 * suggestions are the list's header, so both scroll together. The sellers, the loading flag and
 * the function for more come from useSellerSearch. The two keyword hooks are called only for their
 * effects, as their results are not used here.
 */
import { FlashList } from "@shopify/flash-list";
import { useSetAtom } from "jotai";
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { InputAutoFocusAtom } from "@/features/search/entry/atoms";
import { BodySection } from "@/features/search/entry/BodySection";
import { SearchRelatedHeader } from "@/features/search/entry/SearchRelatedHeader";
import { useSetPopularKeywordRanking, useSetRecommendationKeywords } from "@/features/search/ranking/useSetKeywords";
import { RenderItem } from "@/features/search/sellers/RenderItem";
import { useSellerSearch } from "@/features/search/sellers/useSellerSearch";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { LoadingDots } from "@/ui/button/LoadingDots";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";

/** The screen with the search field, suggestions and sellers. */
export function Dev_ScreenSearchRelated() {
  useSetPopularKeywordRanking();
  useSetRecommendationKeywords();
  const { sellers, isFetching, getMoreSellers } = useSellerSearch();

  const setTakesFocus = useSetAtom(InputAutoFocusAtom);
  // The effect has only a cleanup. The header clears the flag once the field has had focus, and
  // leaving the screen sets it again, so the next visit starts with focus.
  useEffect(() => () => setTakesFocus(true), [setTakesFocus]);

  // The index keeps keys distinct when sellers repeat or lack an id: two without one at positions
  // 3 and 4 get "undefined 3" and "undefined 4". With "handled", a tap on a chip works at once
  // while the keyboard is open, instead of only closing it.
  return (
    <VeskRootView>
      <SearchRelatedHeader />
      <FlashList
        data={sellers}
        keyExtractor={({ seller }, index) => `${seller?.id} ${index}`}
        renderItem={({ item }) => <RenderItem searchResult={item} />}
        ListHeaderComponent={
          <>
            <BodySection />
            {sellers.length > 0 && (
              <Text role="heading" style={styles.sellers}>
                판매자
              </Text>
            )}
          </>
        }
        ListFooterComponent={isFetching ? <SellersLoading /> : null}
        onEndReached={getMoreSellers}
        onEndReachedThreshold={0.5}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
      />
    </VeskRootView>
  );
}

function SellersLoading() {
  return (
    <View style={styles.loading}>
      <LoadingDots width={48} />
    </View>
  );
}

const styles = StyleSheet.create({
  sellers: { ...fonts.body.b13, paddingTop: 24, paddingBottom: 6, paddingHorizontal: 20, color: colors.gray.gray600 },
  loading: { width: "100%", height: 50, alignItems: "center", justifyContent: "center" },
});
