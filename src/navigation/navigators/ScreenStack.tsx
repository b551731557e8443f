import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ReactElement } from "react";
import { ContainedScreen } from "@/navigation/navigators/ContainedScreen";
import { screenFor } from "@/navigation/navigators/screens";
import type { StackScreens } from "@/navigation/navigators/stackScreens";

const Stack = createNativeStackNavigator();

function screenLayout({ children }: { children: ReactElement }) {
  return <ContainedScreen>{children}</ContainedScreen>;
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
