import { Fragment, type ReactNode, type Ref } from "react";
import { StyleSheet } from "react-native";
import { CheckOptionBlack } from "@/assets/icons/checks";
import { BottomSheetCheckedCTAButton, BottomSheetCheckedCTAText } from "@/ui/overlay/sheet/actions";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

interface MenuBottomSheetProps<Item> {
  bottomSheetRef: Ref<SheetHandle>;
  data: readonly { item: Item; key: string }[];
  renderItem: (item: Item) => ReactNode;
  scrollable?: boolean;
}

/** A sheet with a menu. The screen opens it through `bottomSheetRef`. */
export function MenuBottomSheet<Item>({ data, renderItem, ...sheet }: MenuBottomSheetProps<Item>) {
  const rows = data.map(({ item, key }) => <Fragment key={key}>{renderItem(item)}</Fragment>);
  return <BaseContentBottomSheet {...sheet} customBodyContainerStyle={styles.body} ContentComponent={rows} />;
}

export function BaseMenuBottomSheetItemComponent(props: { name: string; selected: boolean; onPress: () => void }) {
  return (
    <BottomSheetCheckedCTAButton role="radio" aria-checked={props.selected} onPress={props.onPress}>
      <BottomSheetCheckedCTAText>{props.name}</BottomSheetCheckedCTAText>
      {props.selected && <CheckOptionBlack />}
    </BottomSheetCheckedCTAButton>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 0 } });
