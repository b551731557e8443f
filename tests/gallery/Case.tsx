import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

/** Shows a component in one state, with a label. */
export function Case({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View style={styles.case}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  case: { paddingVertical: 6 },
  name: { fontFamily: "monospace", fontSize: 9, color: "#07a", paddingHorizontal: 8, paddingBottom: 2 },
});
