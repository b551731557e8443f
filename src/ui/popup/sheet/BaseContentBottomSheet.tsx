import { memo, type ReactNode, type Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ModalSheet } from "@/ui/popup/sheet/ModalSheet";
import type { SheetHandle } from "@/ui/popup/sheet/sheetHandle";

export interface ContentSheetProps {
  ContentComponent: ReactNode;
  /** Without it, content above the limit is cut off. */
  scrollable?: boolean;
  /** The limit; 70 % of the window's height when absent. */
  maxDynamicContentSize?: number;
  customBodyContainerStyle?: StyleProp<ViewStyle>;
}

const loadContentSheet = () => import("@/ui/popup/sheet/ContentSheet").then((module) => module.ContentSheet);

/** A sheet with any content, which its screen presents through `bottomSheetRef`. */
function BaseContentBottomSheetInner(props: ContentSheetProps & { bottomSheetRef: Ref<SheetHandle> }) {
  const { bottomSheetRef, ...given } = props;
  return <ModalSheet bottomSheetRef={bottomSheetRef} load={loadContentSheet} given={given} />;
}

export const BaseContentBottomSheet = memo(BaseContentBottomSheetInner);
