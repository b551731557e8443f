import { StyleSheet, Text, TextInput, View } from "react-native";
import { BtnDeleteSearch, IconSearchMagnifier } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { transCommaNumber } from "@/ui/format/number";
import { HideSoldCheck } from "@/ui/list/HideSoldCheck";
import { PressArea } from "@/ui/press/PressArea";

export function SellerSearchBox({ query, setQuery }: { query: string; setQuery: (query: string) => void }) {
  return (
    <View style={styles.box}>
      <View style={styles.magnifier}>
        <IconSearchMagnifier />
      </View>
      <TextInput
        value={query}
        placeholder="나의 판매 아이템 검색"
        placeholderTextColor={colors.context.placeholder}
        returnKeyType="search"
        autoComplete="off"
        style={styles.input}
        onChangeText={setQuery}
      />
      {query !== "" && (
        <PressArea label="지우기" reach={12} onPress={() => setQuery("")}>
          <BtnDeleteSearch />
        </PressArea>
      )}
    </View>
  );
}

interface SellerSearchSoldAndCountProps {
  /** Undefined until it is loaded. */
  count: number | undefined;
  /** True if the list includes completed trades. */
  showAll: boolean;
  setShowAll: (showAll: boolean) => void;
}

export function SellerSearchSoldAndCount({ count, showAll, setShowAll }: SellerSearchSoldAndCountProps) {
  return (
    <View style={styles.countRow}>
      <Text style={styles.count}>{count !== undefined && `${transCommaNumber(count)}개의 상품`}</Text>
      <HideSoldCheck isShowAll={showAll} onPress={() => setShowAll(!showAll)} />
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  box: {
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: gray.gray200,
  },
  magnifier: { opacity: 0.5 },
  input: {
    flex: 1,
    height: "100%",
    fontFamily: fonts.body.l14.fontFamily,
    fontSize: 14,
    color: gray.gray900,
  },
  countRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  count: { ...fonts.body.m13, color: gray.gray900 },
});
