import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** The message of an empty list. */
export function Placeholder({ message }: { message: string }) {
  return (
    <View style={styles.space}>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  message: { ...fonts.body.m14, color: colors.gray.gray500 },
});
