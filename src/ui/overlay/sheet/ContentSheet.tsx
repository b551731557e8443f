import { BottomSheetScrollView } from "@gorhom/bottom-sheet";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ContentSheetProps } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import { SheetBody } from "@/ui/overlay/sheet/SheetBody";
import type { PresentedSheet } from "@/ui/overlay/sheet/sheetHandle";

export function ContentSheet(props: ContentSheetProps & PresentedSheet) {
  const { ContentComponent, scrollable = false, customBodyContainerStyle, ...sheet } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetBody {...sheet}>
      <BottomSheetScrollView
        scrollEnabled={scrollable}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[{ paddingHorizontal: 20 }, customBodyContainerStyle]}
      >
        {ContentComponent}
        <View style={{ height: bottom + 20 }} />
      </BottomSheetScrollView>
    </SheetBody>
  );
}
