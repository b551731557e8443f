import { StyleSheet, View } from "react-native";
import { useIsScreenFocused } from "@/ui/layout/useIsScreenFocused";
import { Spinner } from "@/ui/loading/Spinner";
import { useLayer } from "@/ui/overlay/layer/useLayer";

/** Covers a picker while it is busy, and blocks touches. Android's back key calls `onDismiss`. */
export function PickerOverlay({ onDismiss }: { onDismiss: () => void }) {
  useLayer((reason) => reason === "back" && onDismiss(), { isOpen: useIsScreenFocused(), isSpinner: true });

  return (
    <View style={styles.overlay}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 20, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
