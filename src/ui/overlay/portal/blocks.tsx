/*
 * Supplies the box, texts, input and button rows for popups whose state is in the screen. Nothing
 * here keeps state: the typed text and the open flag belong to the caller, who gets changes
 * through `setInput` and `setter`. The two-button row goes through one shared component, and
 * `buttonStyle` sets the widths there and in the single-button row.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, Text, TextInput, useWindowDimensions, View, type ViewProps } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Heading } from "@/ui/heading/Heading";
import { PopupButton } from "@/ui/overlay/layer/PopupButton";

/**
 * The total for both sides: a centered box has 48 on each. A window 390 wide gives a box of 294.
 */
const SIDE_MARGINS = 96;

export function PopUpContent({ style, ...props }: ViewProps) {
  // The hook renders the box again when the window's size changes, for example after a rotation.
  const width = useWindowDimensions().width - SIDE_MARGINS;
  return <View {...props} style={[styles.box, { width }, style]} />;
}

export function PopUpTitle({ children }: PropsWithChildren) {
  return <Heading style={styles.title}>{children}</Heading>;
}

export function PopUpSubTitle({ children }: PropsWithChildren) {
  return <Text style={styles.subTitle}>{children}</Text>;
}

export function PopUpText({ children }: PropsWithChildren) {
  return <Text style={styles.text}>{children}</Text>;
}

interface PopUpReportInputProps {
  inputValue: string;
  setInput: (text: string) => void;
  placeholder?: string;
}

/**
 * The input is controlled, so `setInput` must store the text and pass it back as `inputValue`;
 * otherwise the typed text does not stay. The height is fixed, so a long text scrolls inside the
 * field instead of enlarging the popup.
 */
export function PopUpReportInput({ inputValue, setInput, placeholder }: PopUpReportInputProps) {
  return (
    <TextInput
      multiline
      value={inputValue}
      placeholder={placeholder}
      placeholderTextColor={colors.context.placeholder}
      style={styles.input}
      onChangeText={setInput}
    />
  );
}

interface TriggerProps {
  onPress: () => void;
  cancelCustomText?: string;
  customText?: string;
  /** Horizontal padding of the left button. */
  leftPadding?: number;
  /**
   * Horizontal padding of the right button, or of the only one. It is independent of
   * `leftPadding`, so one button can fit its text while the other fills the rest.
   */
  rightPadding?: number;
}

/** A button with `padding` is as wide as its text. Other buttons share the rest of the row. */
function buttonStyle(padding?: number) {
  // Only `undefined` means "share the row"; a padding of 0 still gives a fitted button. Fitted
  // buttons are at least 86 wide: a text of 30 with a padding of 20 needs 70 and is widened to 86.
  return padding === undefined ? styles.button : [styles.fitted, { paddingHorizontal: padding }];
}

/** Two buttons. The left one closes the popup with `setter(false)`. */
export function PopUpDoubleTrigger({ setter, ...props }: TriggerProps & { setter: (open: boolean) => void }) {
  return <PopUpCustomTrigger {...props} onCancelPress={() => setter(false)} />;
}

/**
 * The right button only calls `onPress`, so the caller has to close the popup there. An empty
 * `customText` gives the default label, whereas an empty `cancelCustomText` is kept, because `??`
 * replaces only null and undefined. The handlers are wrapped so that they get no press event as an
 * argument.
 */
function PopUpCustomTrigger(props: TriggerProps & { onCancelPress: () => void }) {
  const { onPress, onCancelPress, cancelCustomText, customText, leftPadding, rightPadding } = props;
  return (
    <View style={styles.buttons}>
      <PopupButton
        label={cancelCustomText ?? "취소"}
        variant="gray200"
        style={buttonStyle(leftPadding)}
        onPress={() => onCancelPress()}
      />
      <PopupButton
        label={customText || "확인"}
        variant="gray900"
        style={buttonStyle(rightPadding)}
        onPress={() => onPress()}
      />
    </View>
  );
}

interface PopUpSingleTriggerProps {
  onPress: () => void;
  icon?: ReactNode;
  rightPadding?: number;
  /**
   * A plain string, because it becomes the button's label. If it is missing or empty, the label is
   * "확인".
   */
  children?: string;
}

/** @notUsedYet */
export function PopUpSingleTrigger({ onPress, icon, rightPadding, children }: PopUpSingleTriggerProps) {
  // Without `rightPadding` the button fills the whole row.
  return (
    <View style={styles.buttons}>
      <PopupButton
        label={children || "확인"}
        icon={icon}
        variant="gray900"
        style={buttonStyle(rightPadding)}
        onPress={() => onPress()}
      />
    </View>
  );
}

/**
 * The box centers its children, so the input and the button row need `stretch` to get its full
 * inner width.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", padding: 30, borderRadius: 2, backgroundColor: colors.white },
  title: { ...fonts.body.b15, textAlign: "center", color: colors.gray.gray900 },
  subTitle: { ...fonts.body.l14, marginVertical: 4, textAlign: "center", color: colors.gray.gray900 },
  text: { ...fonts.body.l12, lineHeight: 18, textAlign: "center", color: colors.gray.gray600 },
  input: {
    ...fonts.body.l14,
    alignSelf: "stretch",
    height: 90,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray.gray400,
    textAlignVertical: "top",
    color: colors.gray.gray900,
  },
  buttons: { alignSelf: "stretch", flexDirection: "row", justifyContent: "center", gap: 8, marginTop: 24 },
  button: { flex: 1, height: 44 },
  fitted: { minWidth: 86, height: 44 },
});
