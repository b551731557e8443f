import { StyleSheet, View } from "react-native";
import { LoadingDots } from "@/ui/button/LoadingDots";

/** At the foot of a list that has further pages. */
export function SearchMoreLoading({ loading }: { loading: boolean }) {
  return <View style={loading ? styles.loading : styles.rest}>{loading && <LoadingDots width={50} />}</View>;
}

const styles = StyleSheet.create({
  loading: { height: 82, alignItems: "center", justifyContent: "center" },
  rest: { height: 60 },
});
