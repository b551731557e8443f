/*
 * Shows the recent keywords as chips, or nothing when there are none. Pressing a label searches
 * for it again, the button in a chip deletes that keyword, and the action beside the title deletes
 * all. The deletions change the store through useSearchInitial, and the selector's new value
 * redraws the row.
 */
import { StyleSheet, Text } from "react-native";
import { BtnDeleteGray10 } from "@/assets/icons/search";
import { KeywordChip, KeywordChipRow } from "@/features/search/keywords/KeywordChipRow";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { useSearchInitial } from "@/features/search/keywords/useSearchInitial";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export function SearchRecentKeywords({ onSearch }: { onSearch: OnSearch }) {
  const { scrollRef, searchRecentKeywords, ...recent } = useSearchInitial();
  if (searchRecentKeywords.value.length === 0) return null;

  const deleteAll = (
    <PressArea reach={10} onPress={recent.deleteAllSearchRecentKeywords}>
      <Text style={styles.deleteAll}>전체삭제</Text>
    </PressArea>
  );
  // The keyword itself is the key, which needs a list without duplicates. addRecentKeyword keeps
  // each keyword once.
  return (
    <KeywordChipRow title="최근 검색어" action={deleteAll} scroller={scrollRef}>
      {searchRecentKeywords.value.map((keyword) => (
        <KeywordChip key={keyword} keyword={keyword} onPress={() => onSearch(keyword, "recent")}>
          <PressArea
            kind="delete"
            label={`${keyword} 삭제`}
            reach={10}
            style={styles.delete}
            onPress={() => recent.deleteSearchRecentKeyword(keyword)}
          >
            <BtnDeleteGray10 />
          </PressArea>
        </KeywordChip>
      ))}
    </KeywordChipRow>
  );
}

/**
 * The margin of -6 moves the delete button into the label's right padding of 14, leaving a gap of
 * 8.
 */
const styles = StyleSheet.create({
  deleteAll: { ...fonts.body.l13, textDecorationLine: "underline", color: colors.gray.gray600 },
  delete: { marginLeft: -6, marginRight: 14 },
});
