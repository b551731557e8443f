import { memo, type ReactNode, type Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ModalSheet } from "@/ui/overlay/sheet/ModalSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

export interface ContentSheetProps {
  ContentComponent: ReactNode;
  /** Without this, content above the maximum height is cut off. */
  scrollable?: boolean;
  /** The maximum height. The default is 70 % of the window's height. */
  maxDynamicContentSize?: number;
  customBodyContainerStyle?: StyleProp<ViewStyle>;
}

const loadContentSheet = () => import("@/ui/overlay/sheet/ContentSheet").then((module) => module.ContentSheet);

/** A sheet with any content, which has 20 of space at its sides. The screen opens it through `bottomSheetRef`. */
function BaseContentBottomSheetInner(props: ContentSheetProps & { bottomSheetRef: Ref<SheetHandle> }) {
  const { bottomSheetRef, ...contentProps } = props;
  return <ModalSheet bottomSheetRef={bottomSheetRef} load={loadContentSheet} contentProps={contentProps} />;
}

export const BaseContentBottomSheet = memo(BaseContentBottomSheetInner);
