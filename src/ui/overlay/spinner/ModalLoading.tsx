import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import { loadingVar } from "@/state/user/session";
import { Spinner } from "@/ui/loading/Spinner";

/** Covers the whole window with a spinner between `loadingOn` and `loadingOff`. */
export function ModalLoading() {
  if (!useReactiveVar(loadingVar)) return null;
  return (
    <View style={styles.overlay}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
