import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import { loadingVar } from "@/state/person/session";
import { Spinner } from "@/ui/loading/Spinner";

/** Veils the whole window while `loadingOn` is in force. */
export function ModalLoading() {
  if (!useReactiveVar(loadingVar)) return null;
  return (
    <View style={styles.veil}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
