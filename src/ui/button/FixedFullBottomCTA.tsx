import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Spinner } from "@/ui/loading/Spinner";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";
import { PressArea } from "@/ui/press/PressArea";

interface FixedFullBottomCTAProps {
  btnName: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

/** The dark submit button of a full-screen form. It reaches to the bottom edge of the screen. */
export const FixedFullBottomCTA = memo(function FixedFullBottomCTA(props: FixedFullBottomCTAProps) {
  const { btnName, disabled = false, loading = false, onPress } = props;
  const marginBottom = useSheetBottomPadding();
  const backgroundColor = disabled ? colors.context.placeholder : colors.gray.gray900;

  return (
    <View style={{ backgroundColor }}>
      <PressArea
        label={btnName}
        disabled={disabled}
        aria-busy={loading}
        style={[styles.button, { marginBottom }]}
        onPress={onPress}
      >
        {loading ? <Spinner button /> : <Text style={styles.label}>{btnName}</Text>}
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  button: { width: "100%", height: 64, alignItems: "center", justifyContent: "center" },
  label: { ...fonts.body.b17, color: colors.gray.gray300 },
});
