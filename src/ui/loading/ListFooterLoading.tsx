import { StyleSheet, View } from "react-native";
import { LoadingDots } from "@/ui/button/LoadingDots";

/** At the foot of a list while its next page loads. */
export function ListFooterLoading() {
  return (
    <View style={styles.foot}>
      <LoadingDots width={40} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { height: 60, alignItems: "center", justifyContent: "center" } });
