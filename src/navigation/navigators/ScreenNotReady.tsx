import { useNavigation } from "@react-navigation/native";
import { Pressable, StyleSheet, Text } from "react-native";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Stands for a screen that has a route but no content yet. */
export function ScreenNotReady() {
  const navigation = useNavigation();

  return (
    <VeskRootView style={styles.root}>
      <Text style={styles.message}>준비 중입니다.</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" onPress={() => navigation.goBack()} style={styles.back}>
          <Text style={styles.backLabel}>돌아가기</Text>
        </Pressable>
      )}
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: "center", justifyContent: "center" },
  message: { fontFamily: "Pretendard-Medium", fontSize: 16, color: "#000" },
  back: { minHeight: 44, marginTop: 16, paddingHorizontal: 24, justifyContent: "center" },
  backLabel: { fontFamily: "Pretendard-Regular", fontSize: 14, color: "#000", textDecorationLine: "underline" },
});
