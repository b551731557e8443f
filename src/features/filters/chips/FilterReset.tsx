import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { IconRefresh18 } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** The grey square before the chips. */
export const FilterResetContainer = styledView({
  width: 32,
  height: 32,
  borderRadius: 4,
  backgroundColor: colors.gray.gray200,
});

/** `children` replace the default icon. */
export function FilterResetButton({ onPress, children }: PropsWithChildren<{ onPress: () => void }>) {
  return (
    <PressArea label="필터 초기화" reach={{ top: 6, bottom: 6 }} style={styles.button} onPress={onPress}>
      {children ?? <IconRefresh18 width={16} color={colors.gray.gray800} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({ button: { flex: 1, alignItems: "center", justifyContent: "center" } });
