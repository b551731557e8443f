import { useQuery } from "@tanstack/react-query";
import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { listCategories, listLineups, listProducts } from "@/features/selling/name/catalogue";
import { onPressCategory, onPressDirectInput, onPressModel, onPressProduct } from "@/features/selling/name/steps";
import type { CatalogueEntry, ItemNaming } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { ScrollBottomSheetFooter } from "@/ui/popup/sheet/ScrollBottomSheet";
import { PressArea } from "@/ui/press/PressArea";

export const ROW_HEIGHT = 48;

export function FilterCategory() {
  return <Choices of={["categories"]} list={listCategories} onPick={onPressCategory} />;
}

export function FilterModel({ picks }: { picks: ItemNaming }) {
  return (
    <Choices
      of={["models", picks.designers?.[0]?.id, picks.category?.id]}
      list={() => listLineups(picks)}
      onPick={onPressModel}
    >
      <SnackBarTextFiled />
    </Choices>
  );
}

export function FilterSizeType({ picks }: { picks: ItemNaming }) {
  return (
    <Choices of={["sizes", picks.lineup?.id]} list={() => listProducts(picks.lineup?.id)} onPick={onPressProduct}>
      <SnackBarTextFiled />
    </Choices>
  );
}

interface ChoicesProps<Entry> {
  /** All that the list depends on. */
  of: (string | undefined)[];
  list: () => Promise<Entry[]>;
  onPick: (entry: Entry) => void;
}

/** Its children float over its lower end. */
function Choices<Entry extends CatalogueEntry>({ of, list, onPick, children }: PropsWithChildren<ChoicesProps<Entry>>) {
  const { data, isLoadingError, refetch } = useQuery({ queryKey: ["itemName", ...of], queryFn: list, retry: false });
  return (
    <View style={stepStyles.step}>
      <ScrollView contentContainerStyle={styles.list}>
        {isLoadingError && <FailureNotice message="목록을 불러오지 못했습니다." onRetry={() => refetch()} />}
        {data?.map((entry) => (
          <PressArea key={entry.id} style={stepStyles.row} onPress={() => onPick(entry)}>
            <Text numberOfLines={2} style={stepStyles.name}>
              {entry.name}
            </Text>
          </PressArea>
        ))}
      </ScrollView>
      <ScrollBottomSheetFooter />
      {children}
    </View>
  );
}

function SnackBarTextFiled() {
  return (
    <PressArea label="+ 직접 입력하기" style={styles.snackBar} onPress={onPressDirectInput}>
      <Text style={styles.hint}>해당되는 모델이 없다면</Text>
      <Text style={styles.offer}>+ 직접 입력하기</Text>
    </PressArea>
  );
}

export const stepStyles = StyleSheet.create({
  /** Every list takes all that the sheet may have, so that the sheet does not jump from step to step. */
  step: { height: screenHeight, flexShrink: 1 },
  row: { minHeight: ROW_HEIGHT, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 20 },
  name: { ...fonts.label.semiBold16, flexShrink: 1, color: colors.gray.gray900 },
});

const styles = StyleSheet.create({
  list: { paddingBottom: 88 },
  snackBar: {
    position: "absolute",
    bottom: 24,
    alignSelf: "center",
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 28,
    borderRadius: 8,
    backgroundColor: "rgba(0, 0, 0, 0.9)",
    boxShadow: "0 4px 12px rgba(0, 0, 0, 0.2)",
  },
  hint: { ...fonts.bodyText.regular12, color: colors.gray.gray400 },
  offer: { ...fonts.label.bold15, color: colors.white },
});
