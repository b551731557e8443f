import type { ReactElement, Ref } from "react";
import type { FlatListProps } from "react-native";
import { ModalSheet } from "@/ui/overlay/sheet/ModalSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** The list's props, and a footer that does not scroll. */
export type FlatListSheetProps<Row> = Omit<
  FlatListProps<Row>,
  "decelerationRate" | "ListFooterComponent" | "onScroll" | "scrollEventThrottle"
> & { footerComponent?: ReactElement };

const loadFlatListSheet = () => import("@/ui/overlay/sheet/FlatListSheet").then((module) => module.FlatListSheet);

/** A sheet with a list. The screen opens it through `bottomSheetRef`. */
export function BaseFlatListBottomSheet<Row extends { id: string | number }>(
  props: FlatListSheetProps<Row> & { bottomSheetRef: Ref<SheetHandle> },
) {
  const { bottomSheetRef, ...contentProps } = props;
  return (
    <ModalSheet<FlatListSheetProps<Row>>
      bottomSheetRef={bottomSheetRef}
      load={loadFlatListSheet}
      contentProps={contentProps}
    />
  );
}
