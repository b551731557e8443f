import { StyleSheet, View } from "react-native";
import { LoadingDots } from "@/ui/button/LoadingDots";

/** The footer of a list while its next page loads. */
export function ListFooterLoading() {
  return (
    <View style={styles.footer}>
      <LoadingDots width={40} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { height: 60, alignItems: "center", justifyContent: "center" } });
