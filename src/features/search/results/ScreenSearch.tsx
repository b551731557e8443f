/*
 * Lays out the search screen, with the header and categories fixed above the scrolling results.
 * The screen's hook is called here for its effects as well as for the list state. Scroll direction
 * comes back up from the list through a setter, and the state it fills decides together with the
 * item count whether the floating button shows.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FloatingButtonSearchKeyword } from "@/features/search/categories/FloatingButtonSearchKeyword";
import { SearchCategories } from "@/features/search/categories/SearchCategories";
import { SearchHeader } from "@/features/search/results/SearchHeader";
import { SearchItemList } from "@/features/search/results/SearchItemList";
import { useScreenSearch } from "@/features/search/results/useScreenSearch";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { handleCloseVisibleSearchTooltip } from "@/ui/list/columnTooltip";

/** Runs on every touch. Returns false, so that the touched component still receives it. */
function closeTooltipOnTouch() {
  handleCloseVisibleSearchTooltip();
  return false;
}

/** The search results, or all items if there is no keyword. */
export function Dev_ScreenSearch() {
  const { searchItemList } = useScreenSearch();
  // Starts as false, so the button appears with the first items, before any scroll.
  const [isMoveToDownScroll, setIsMoveToDownScroll] = useState(false);

  return (
    <VeskRootView onStartShouldSetResponderCapture={closeTooltipOnTouch}>
      <SearchHeader />
      <SearchCategories />
      <View style={styles.results}>
        <SearchItemList setIsMoveToDownScroll={setIsMoveToDownScroll} />
        {!isMoveToDownScroll && searchItemList.data.items.length > 0 && <FloatingButtonSearchKeyword />}
      </View>
    </VeskRootView>
  );
}

/**
 * Clipping hides the sticky filter row while it is moved above the top of this box. Without it the
 * row would lie over the categories.
 */
const styles = StyleSheet.create({ results: { flex: 1, overflow: "hidden" } });
