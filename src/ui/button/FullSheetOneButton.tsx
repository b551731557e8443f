import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Spinner } from "@/ui/loading/Spinner";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";
import { PressArea } from "@/ui/press/PressArea";

interface FullSheetOneButtonProps {
  btnText: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  buttonBorderRadius?: number;
}

/** A white bar with one green button at the bottom of a sheet. */
export function FullSheetOneButton(props: FullSheetOneButtonProps) {
  const { btnText, disabled = false, loading = false, onPress, buttonBorderRadius = 0 } = props;
  const marginBottom = useSheetBottomPadding();

  return (
    <View style={[styles.bar, { marginBottom }]}>
      <PressArea
        label={btnText}
        disabled={disabled}
        aria-busy={loading}
        style={[styles.button, disabled && styles.disabled, { borderRadius: buttonBorderRadius }]}
        onPress={onPress}
      >
        {loading ? <Spinner button /> : <Text style={styles.label}>{btnText}</Text>}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 78,
    flexShrink: 0,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 0.6,
    borderTopColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  button: { height: 52, alignItems: "center", justifyContent: "center", backgroundColor: colors.green.green700 },
  disabled: { backgroundColor: "rgba(46, 189, 112, 0.40)" },
  label: { ...fonts.label.semiBold16, color: colors.white, textAlign: "center" },
});
