import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { RouteScreen } from "@/navigation/navigators/RouteScreen";
import { stackRouter } from "@/navigation/navigators/stackRouter";
import type { RegisteredRoute, StackScreens } from "@/navigation/navigators/stackScreens";

const Stack = createNativeStackNavigator<Record<RegisteredRoute, object | undefined>>();

interface Props {
  screens: StackScreens;
  screenOptions?: NativeStackNavigationOptions;
}

/** A stack navigator for a table of screens. Screens draw their own headers, unless their options show one. */
export function ScreenStack({ screens, screenOptions }: Props) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, ...screenOptions }} UNSTABLE_router={stackRouter}>
      {screens.map(([name, options]) => (
        <Stack.Screen key={name} name={name} component={RouteScreen} options={options} />
      ))}
    </Stack.Navigator>
  );
}
