import { StatusBar } from "expo-status-bar";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenStack } from "@/navigation/ScreenStack";
import { rootScreens } from "@/navigation/stackScreens";

/** The outermost navigator: the tabs with all that opens over them, and the picture screens above even those. */
export const NavigatorStackRoot = memo(function NavigatorStackRoot() {
  return (
    <View style={styles.root}>
      <StatusBar style="dark" />
      <ScreenStack screens={rootScreens} screenOptions={{ headerTitleAlign: "center" }} />
    </View>
  );
});

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: "#fff" } });
