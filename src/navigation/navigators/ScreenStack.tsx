import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ReactElement, Suspense } from "react";
import { StyleSheet, View } from "react-native";
import { screenFor } from "@/navigation/navigators/screens";
import type { StackScreens } from "@/navigation/navigators/stackScreens";

const Stack = createNativeStackNavigator();

/** Screens arrive when they are first opened; until then the page is plain white for a moment. */
function screenLayout({ children }: { children: ReactElement }) {
  return <Suspense fallback={<View style={styles.blank} />}>{children}</Suspense>;
}

interface Props {
  screens: StackScreens;
  screenOptions?: NativeStackNavigationOptions;
}

/** A stack navigator over a table. Headers are the screens' own affair unless a row says otherwise. */
export function ScreenStack({ screens, screenOptions }: Props) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, ...screenOptions }} screenLayout={screenLayout}>
      {screens.map(([name, options]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenFor(name)} options={options} />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: "#fff" } });
