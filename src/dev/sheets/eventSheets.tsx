/*
 * Shows one analytics event as text in a modal sheet, with a button that copies it. A small
 * component for each service takes the event from the stack item and turns it into a string. All
 * of them pass it to `EventSheet`, which does the drawing and copying.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { formatEventLines } from "@/analytics/eventHistory";
import { copyText } from "@/platform/clipboard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { HeaderDismissModal } from "@/ui/overlay/modalStack/HeaderDismissModal";
import { PressArea } from "@/ui/press/PressArea";

/**
 * An Amplitude event brings its text in `body`, so it isn't formatted here. A missing value or
 * body gives an empty sheet.
 */
export function ModalAmplitude({ item, cancel }: StackedSheetProps<"Amplitude">) {
  return <EventSheet title="Amplitude" text={item.value?.body ?? ""} cancel={cancel} />;
}

export function ModalBraze({ item, cancel }: StackedSheetProps<"Braze">) {
  return <EventSheet title="Braze" text={formatEventLines(item.value)} cancel={cancel} />;
}

/**
 * Differs from the Braze sheet only in the title and in its own label for the copy button.
 */
export function ModalAppsFlyerDebug({ item, cancel }: StackedSheetProps<"AppsFlyerDebug">) {
  return (
    <EventSheet
      title="AppsFlyerDebug"
      text={formatEventLines(item.value)}
      copyLabel="* 프로퍼티 복사 *"
      cancel={cancel}
    />
  );
}

interface EventSheetProps {
  title: string;
  text: string;
  copyLabel?: string;
  cancel: () => void;
}

/**
 * The copied text is the same string that is displayed, so a change to the formatting affects
 * both. The button is inside the scroll view and follows the text, so a long event has to be
 * scrolled to its end first.
 */
function EventSheet({ title, text, copyLabel = "Copy to clipboard", cancel }: EventSheetProps) {
  return (
    <>
      <HeaderDismissModal title={title} cancel={cancel} />
      <ScrollView>
        <Text style={styles.text}>{text}</Text>
        <PressArea style={styles.copy} onPress={() => copyText(text)}>
          <Text style={styles.copyLabel}>{copyLabel}</Text>
        </PressArea>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.body.l14, padding: 16, color: colors.gray.gray900 },
  copy: { marginTop: 8, marginBottom: 32, paddingVertical: 16, backgroundColor: colors.red.red800 },
  copyLabel: { ...fonts.title.m24, textAlign: "center", color: colors.white },
});
