import { memo, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { SheetLayer } from "@/ui/overlay/screenSheet/SheetLayer";

interface FullSheetLBGeneralProps {
  isVisible?: boolean;
  onPress?: () => void;
  modalHide?: () => void;
  customHeight?: number;
  paddingTop?: number;
}

/** A white sheet that fills the window or has the height `customHeight`. */
export const FullSheetLBGeneral = memo(function FullSheetLBGeneral(props: PropsWithChildren<FullSheetLBGeneralProps>) {
  const { isVisible = false, onPress, modalHide, customHeight, paddingTop = 0, children } = props;
  const { bottom } = useSafeAreaInsets();
  const window = useWindowSize();
  const height = customHeight || window.height - bottom;

  return (
    <SheetLayer isVisible={isVisible} onPress={onPress} modalHide={modalHide}>
      <View style={[styles.sheet, { height, paddingTop, paddingBottom: bottom }]}>{children}</View>
    </SheetLayer>
  );
});

const styles = StyleSheet.create({ sheet: { width: screenWidth, backgroundColor: colors.white } });
