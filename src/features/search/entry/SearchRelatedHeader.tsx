/*
 * Draws the back button and the search field. The text lives in an atom, so typing here also
 * changes what BodySection shows. The hook below gathers the state and the handlers, and the
 * component only lays them out.
 */
import { useAtom } from "jotai";
import { StyleSheet, TextInput, View } from "react-native";
import { BtnDeleteSearch, IcSearchBack } from "@/assets/icons/search";
import { InputAutoFocusAtom, SearchRelatedAtom } from "@/features/search/entry/atoms";
import { useOnSearch } from "@/features/search/keywords/useOnSearch";
import { logSearch } from "@/platform/analytics";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useGoBack } from "@/ui/header/useGoBack";
import { PressArea } from "@/ui/press/PressArea";

export const SEARCH_PLACEHOLDER = "브랜드명, 상품명, 사이즈 검색";

export function SearchRelatedHeader() {
  const { typed, takesFocus, onChangeText, onClearText, onFocus, submit, goBack } = useSearchRelatedHeader();

  // The field takes its focus from autoFocus only when it mounts, so changing takesFocus later
  // does not move the focus. The clear button exists only while there is text.
  return (
    <View style={styles.bar}>
      <PressArea kind="back" label="뒤로 가기" reach={{ top: 16, right: 8, bottom: 16, left: 16 }} onPress={goBack}>
        <IcSearchBack />
      </PressArea>
      <View style={styles.box}>
        <TextInput
          aria-label="검색어"
          placeholder={SEARCH_PLACEHOLDER}
          placeholderTextColor={colors.gray.gray500}
          enterKeyHint="search"
          autoCorrect={false}
          autoCapitalize="none"
          autoFocus={takesFocus}
          value={typed}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onSubmitEditing={submit}
          style={styles.input}
        />
        {typed !== "" && (
          <PressArea label="검색어 지우기" reach={{ top: 20, right: 12, bottom: 20, left: 8 }} onPress={onClearText}>
            <BtnDeleteSearch />
          </PressArea>
        )}
      </View>
    </View>
  );
}

function useSearchRelatedHeader() {
  const [typed, setTyped] = useAtom(SearchRelatedAtom);
  const [takesFocus, setTakesFocus] = useAtom(InputAutoFocusAtom);
  const onSearch = useOnSearch();

  return {
    typed,
    takesFocus,
    onChangeText: setTyped,
    onClearText: () => setTyped(""),
    // After the first focus, a field that mounts again does not open the keyboard until the flag
    // is set back to true.
    onFocus: () => setTakesFocus(false),
    // The log call is not awaited and its failure is dropped, so the search starts either way. The
    // text is passed on as typed: useOnSearch cleans it, and turns text that is then blank into an
    // empty query.
    submit() {
      logSearch(typed).catch(() => undefined);
      onSearch(typed, "search");
    },
    goBack: useGoBack(),
  };
}

/**
 * In the input, minWidth 0 lets it shrink beside the clear button, and outlineWidth 0 removes the
 * focus outline that browsers draw.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 12,
    paddingRight: 16,
    backgroundColor: colors.white,
  },
  box: {
    flex: 1,
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 2,
    backgroundColor: colors.gray.gray200,
  },
  input: { ...fonts.body.m14, flex: 1, minWidth: 0, height: "100%", color: colors.gray.gray900, outlineWidth: 0 },
});
