/*
 * Lists the stored analytics events in a modal sheet. The history is read when the sheet opens,
 * and each event becomes a card that prints its fields as pairs of name and value.
 */
import { Fragment, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { readEventHistory } from "@/analytics/eventHistory";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { HeaderDismissModal } from "@/ui/overlay/modalStack/HeaderDismissModal";

/** The events collected on this device, the latest first. */
export function ModalAmplitudeHistory({ cancel }: StackedSheetProps) {
  // The initializer runs on mount and not on later renders, so events that arrive while the sheet
  // is open are missing until it is opened again. `reverse` changes the array it is called on, so
  // it should not be given one that is used elsewhere.
  const [history] = useState(() => readEventHistory().reverse());

  // Only three cards are drawn at first, which keeps opening quick with a long history. `String`
  // prints `null` as a word and a plain nested object as `[object Object]`.
  return (
    <>
      <HeaderDismissModal title="Amplitude Event History" cancel={cancel} />
      <FlatList
        data={history}
        initialNumToRender={3}
        renderItem={({ item }) => (
          <View role="listitem" style={styles.card}>
            {Object.entries(item).map(([name, value]) => (
              <Fragment key={name}>
                <Text style={[styles.line, fonts.body.b14]}>{name}</Text>
                <Text style={styles.line}>{String(value)}</Text>
              </Fragment>
            ))}
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    padding: 16,
    borderWidth: 4,
    borderColor: colors.red.red800,
    backgroundColor: colors.gray.gray200,
  },
  line: { ...fonts.body.l14, marginBottom: 16, color: colors.gray.gray900 },
});
