import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { Spinner } from "@/ui/loading/Spinner";
import { useAndroidBackHandler } from "@/ui/popup/useAndroidBackHandler";

/** Lies over a picker while it works, and takes its touches. The back key lifts it. */
export function PickerVeil({ onDismiss }: { onDismiss: () => void }) {
  useAndroidBackHandler(
    useCallback(() => {
      onDismiss();
      return true;
    }, [onDismiss]),
  );

  return (
    <View style={styles.veil}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, zIndex: 20, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
