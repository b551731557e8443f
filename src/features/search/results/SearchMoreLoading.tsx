import { StyleSheet, View } from "react-native";
import { LoadingDots } from "@/ui/button/LoadingDots";

/** The footer of a list that has more pages. */
export function SearchMoreLoading({ loading }: { loading: boolean }) {
  return <View style={loading ? styles.loading : styles.rest}>{loading && <LoadingDots width={50} />}</View>;
}

const styles = StyleSheet.create({
  loading: { height: 82, alignItems: "center", justifyContent: "center" },
  rest: { height: 60 },
});
