import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { keepingRouter } from "@/navigation/navigators/keepingRouter";
import { RouteScreen } from "@/navigation/navigators/RouteScreen";
import type { RegisteredRoute, StackScreens } from "@/navigation/navigators/stackScreens";

const Stack = createNativeStackNavigator<Record<RegisteredRoute, object | undefined>>();

interface Props {
  screens: StackScreens;
  screenOptions?: NativeStackNavigationOptions;
}

/** A stack navigator over a table. Headers are the screens' own affair unless a row says otherwise. */
export function ScreenStack({ screens, screenOptions }: Props) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, ...screenOptions }} UNSTABLE_router={keepingRouter}>
      {screens.map(([name, options]) => (
        <Stack.Screen key={name} name={name} component={RouteScreen} options={options} />
      ))}
    </Stack.Navigator>
  );
}
