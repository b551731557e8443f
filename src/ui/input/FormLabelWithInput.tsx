/*
 * Draws a text input with an optional label row, a clear button and a line with a character count.
 * The text itself is kept by `useFormInput`, which gets all props and returns the current text,
 * the props for the input, and when and how to clear it. The count and the margin beside the
 * button use that returned text and not `value`, which is undefined in an uncontrolled input.
 */
import type { ReactNode } from "react";
import { type KeyboardTypeOptions, StyleSheet, Text, TextInput, View } from "react-native";
import { IconInfo18Gray } from "@/assets/icons/notices";
import { BtnDeleteSearch } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { type FontStyle, fonts } from "@/tokens/fonts";
import { useFormInput } from "@/ui/input/useFormInput";
import { PressArea } from "@/ui/press/PressArea";
import { Tooltip } from "@/ui/tooltip/Tooltip";

export interface FormLabelWithInputProps {
  labelText?: string;
  /** Text after the label, such as "(선택)". */
  labelSubText?: string;
  /** The text of a tooltip icon after the label. */
  tooltipMsg?: string;
  /** The text of a controlled input. */
  value?: string;
  /** The initial text of an uncontrolled input. */
  defaultValue?: string;
  /**
   * Also names the input for screen readers if there is no label text.
   */
  placeholder?: string;
  placeholderTextColor?: string;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  autoFocus?: boolean;
  editable?: boolean;
  font?: FontStyle;
  /**
   * The space below the underline, 20 by default. With `isMyProfile` it lies between the underline
   * and the profile line, which has margins of its own.
   */
  marginBottom?: number;
  /** A change is ignored if the new text does not match this. */
  regExp?: RegExp;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  /** Called for every change, also for an ignored one. */
  setIsValueChanged?: (isChanged: true) => void;
  /** Shows the text length and `referenceText` below the input. */
  isMyProfile?: boolean;
  referenceText?: string;
}

/** An underlined text input with a label above it. */
export function FormLabelWithInput(props: FormLabelWithInputProps) {
  // `value`, `defaultValue`, `regExp` and the change, focus and blur callbacks go only to the hook
  // and are not set on the input below. `field` is spread first, so a prop written after it wins
  // over one of the same name.
  const { text, isClearable, clear, field } = useFormInput(props);

  // The clear button is 35 wide and sticks out 5 on the right, so it covers 30 of the input. The
  // right margin of 32 keeps the text from running beneath it: change these numbers together.
  return (
    <>
      <View style={[styles.block, { marginBottom: props.marginBottom ?? 20 }]}>
        {props.labelText !== "" && <Label {...props} />}
        <TextInput
          {...field}
          aria-label={props.labelText || props.placeholder}
          placeholder={props.placeholder}
          placeholderTextColor={props.placeholderTextColor ?? colors.context.placeholder}
          keyboardType={props.keyboardType}
          maxLength={props.maxLength}
          autoFocus={props.autoFocus}
          onSubmitEditing={props.onSubmitEditing}
          editable={props.editable}
          returnKeyType="done"
          style={[styles.input, text !== "" && styles.besideClear, props.font ?? fonts.body.l16]}
        />
        {isClearable && (
          <PressArea label="지우기" tabIndex={-1} reach={5} style={styles.clear} onPress={clear}>
            <BtnDeleteSearch />
          </PressArea>
        )}
      </View>
      {props.isMyProfile && <ProfileLine length={text.length} referenceText={props.referenceText} />}
    </>
  );
}

/**
 * The row's `zIndex` puts it in front of the input, which comes later and would otherwise cover
 * anything that hangs out of the row.
 */
function Label({ labelText, labelSubText, tooltipMsg }: FormLabelWithInputProps): ReactNode {
  return (
    <View style={styles.labelRow}>
      <Text style={styles.label}>{labelText}</Text>
      {labelSubText && <Text style={styles.subLabel}>{labelSubText}</Text>}
      {tooltipMsg && (
        <Tooltip title={tooltipMsg}>
          <IconInfo18Gray />
        </Tooltip>
      )}
    </View>
  );
}

/**
 * The reference text takes all free width, also when it is undefined, and so keeps the counter at
 * the right edge. The length is in UTF-16 units, so an emoji such as "😀" counts as 2.
 */
function ProfileLine({ length, referenceText }: { length: number; referenceText?: string }) {
  return (
    <View style={styles.profileLine}>
      <Text style={styles.reference}>{referenceText}</Text>
      <Text style={styles.counter}>{length}/25</Text>
    </View>
  );
}

/**
 * `clear` is placed from the bottom of the block, so it stays beside the input whether or not
 * there is a label above.
 */
const styles = StyleSheet.create({
  block: { borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  labelRow: { flexDirection: "row", alignItems: "center", marginBottom: 2, zIndex: 1 },
  label: { ...fonts.body.b13, color: colors.gray.gray900 },
  subLabel: { ...fonts.body.l13, color: colors.gray.gray500, paddingLeft: 4, paddingRight: 6 },
  input: { height: 52, paddingVertical: 13, color: colors.gray.gray900 },
  besideClear: { marginRight: 32 },
  clear: {
    position: "absolute",
    right: -5,
    bottom: 5,
    width: 35,
    height: 35,
    alignItems: "center",
    justifyContent: "center",
  },
  profileLine: { flexDirection: "row", marginTop: 2, marginBottom: 20 },
  reference: { ...fonts.body.m11, flex: 1, paddingVertical: 10, color: colors.red.red800 },
  counter: { ...fonts.body.m10, marginTop: 4, color: colors.gray.gray500 },
});
