import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { FixedBottomSheetCTA } from "@/ui/popup/sheet/FixedBottomSheetCTA";
import { DropShadowCommon } from "@/ui/shadow/DropShadowCommon";

interface ButtonFullShadowProps {
  buttonText: string;
  disabled: boolean;
  onPress: () => void;
}

/** The bar with which a form in a root view ends. It stays above the keyboard. */
export function ButtonFullShadow({ buttonText, disabled, onPress }: ButtonFullShadowProps) {
  const keyboardHeight = useReactiveVar(keyboardHeightVar) ?? 0;
  const { bottom } = useSafeAreaInsets();
  return (
    <DropShadowCommon>
      <View style={[styles.bar, { paddingBottom: Math.max(0, keyboardHeight - bottom) }]}>
        <FixedBottomSheetCTA btnName={buttonText} borderRadius={2} disabled={disabled} onPress={onPress} />
      </View>
    </DropShadowCommon>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: colors.white } });
