import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { ScreenStack } from "@/navigation/ScreenStack";
import { EnumScreenNames } from "@/navigation/screenNames";
import { homeScreens, myLikeScreens, myScreens, searchScreens, sellScreens } from "@/navigation/stackScreens";
import { VeskBottomTab } from "@/navigation/VeskBottomTab";

const Tab = createBottomTabNavigator();
const onWhite = { contentStyle: { backgroundColor: "#fff" } };

const NavigatorStackHome = () => <ScreenStack screens={homeScreens} screenOptions={onWhite} />;
const NavigatorStackSearch = () => <ScreenStack screens={searchScreens} screenOptions={onWhite} />;
const NavigatorStackSell = () => <ScreenStack screens={sellScreens} screenOptions={onWhite} />;
const NavigatorStackMyLike = () => <ScreenStack screens={myLikeScreens} />;
const NavigatorStackMy = () => <ScreenStack screens={myScreens} screenOptions={onWhite} />;

const tabBar = (props: BottomTabBarProps) => <VeskBottomTab {...props} />;

export function NavigatorTabMain() {
  return (
    <Tab.Navigator tabBar={tabBar} screenOptions={{ headerShown: false }}>
      <Tab.Screen name={EnumScreenNames.StackHome} component={NavigatorStackHome} />
      <Tab.Screen name={EnumScreenNames.StackSearch} component={NavigatorStackSearch} />
      <Tab.Screen name={EnumScreenNames.StackSell} component={NavigatorStackSell} />
      <Tab.Screen name={EnumScreenNames.StackMyLike} component={NavigatorStackMyLike} />
      <Tab.Screen name={EnumScreenNames.StackMy} component={NavigatorStackMy} />
    </Tab.Navigator>
  );
}
