import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { Spinner } from "@/ui/loading/Spinner";

const SIZE = 56;

/** A spinner in the center of the window. It does not block touches. */
export function FloatingSpinner() {
  return (
    <View style={styles.window}>
      <View style={styles.disc}>
        <Spinner button />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: colors.white,
    boxShadow: "0 2px 12px rgba(0, 0, 0, 0.2)",
  },
});
