import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { Spinner } from "@/ui/loading/Spinner";

/** Covers a picker while it is busy, and blocks touches. Android's back key calls `onDismiss`. */
export function PickerOverlay({ onDismiss }: { onDismiss: () => void }) {
  useAndroidBackHandler(
    useCallback(() => {
      onDismiss();
      return true;
    }, [onDismiss]),
  );

  return (
    <View style={styles.overlay}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 20, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
