import { type ComponentProps, type PropsWithChildren, type ReactElement, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FixedFullBottomCTA } from "@/ui/button/FixedFullBottomCTA";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { FormChange } from "@/ui/input/formChange";
import { useKeyboardOverlap } from "@/ui/keyboard/useKeyboardOverlap";
import { useUnsentText } from "@/ui/overlay/layer/unsentText";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";

interface FormSheetProps {
  title: string;
  onCancel: () => void;
  /** The props of the default button, or another button with its own bottom padding. */
  button: ComponentProps<typeof FixedFullBottomCTA> | ReactElement;
}

/** A form in a `FullSheetFixedCTALayout`: a header, scrolling content, and a button that stays above the keyboard. */
export function FormSheet({ title, onCancel, button, children }: PropsWithChildren<FormSheetProps>) {
  const [isChanged, setIsChanged] = useState(false);
  useUnsentText(isChanged);
  const paddingBottom = useKeyboardOverlap(useSheetBottomPadding() - useSafeAreaInsets().top);

  return (
    <FormChange value={setIsChanged}>
      <View style={[styles.sheet, { paddingBottom }]}>
        <HeaderCommon
          title={title}
          backIconNone
          borderNone
          rightIcon={<Text style={styles.cancel}>취소</Text>}
          rightAction={onCancel}
        />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          {children}
        </ScrollView>
        {"btnName" in button ? <FixedFullBottomCTA {...button} /> : button}
      </View>
    </FormChange>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  cancel: { ...fonts.body.l15, padding: 12, color: colors.gray.gray900 },
  fields: { padding: 20 },
});
