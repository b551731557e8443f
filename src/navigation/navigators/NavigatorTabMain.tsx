import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { EnumScreenNames } from "@/config/screenNames";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import {
  homeScreens,
  myLikeScreens,
  myScreens,
  searchScreens,
  sellScreens,
  whiteBackground,
} from "@/navigation/navigators/stackScreens";
import { useCurrentStack } from "@/navigation/navigators/useCurrentStack";
import { useSearchFilterData } from "@/navigation/navigators/useSearchFilterData";
import { useTabsOverWork } from "@/navigation/navigators/useTabsOverWork";
import { useTabPresses } from "@/navigation/tabBar/useTabPresses";
import { VeskBottomTab } from "@/navigation/tabBar/VeskBottomTab";

const Tab = createBottomTabNavigator();

function NavigatorStackHome() {
  useCurrentStack(EnumScreenNames.NavigatorStackHome);
  useSearchFilterData();
  return <ScreenStack screens={homeScreens} screenOptions={whiteBackground} />;
}

function NavigatorStackSearch() {
  useCurrentStack(EnumScreenNames.NavigatorStackSearch);
  return <ScreenStack screens={searchScreens} screenOptions={whiteBackground} />;
}

function NavigatorStackSell() {
  useCurrentStack(EnumScreenNames.NavigatorStackSell);
  return <ScreenStack screens={sellScreens} screenOptions={whiteBackground} />;
}

function NavigatorStackMyLike() {
  useCurrentStack(EnumScreenNames.NavigatorStackMyLike);
  return <ScreenStack screens={myLikeScreens} />;
}

function NavigatorStackMy() {
  useCurrentStack(EnumScreenNames.NavigatorStackMy);
  return <ScreenStack screens={myScreens} screenOptions={whiteBackground} />;
}

const tabBar = (props: BottomTabBarProps) => <VeskBottomTab {...props} />;

export function NavigatorTabMain() {
  const press = useTabPresses();
  const router = useTabsOverWork();

  return (
    <Tab.Navigator tabBar={tabBar} screenOptions={{ headerShown: false }} UNSTABLE_router={router}>
      <Tab.Screen
        name={EnumScreenNames.StackHome}
        component={NavigatorStackHome}
        listeners={{ tabPress: press.home }}
      />
      <Tab.Screen
        name={EnumScreenNames.StackSearch}
        component={NavigatorStackSearch}
        listeners={{ tabPress: press.search }}
      />
      <Tab.Screen
        name={EnumScreenNames.StackSell}
        component={NavigatorStackSell}
        listeners={{ tabPress: press.sell }}
      />
      <Tab.Screen
        name={EnumScreenNames.StackMyLike}
        component={NavigatorStackMyLike}
        listeners={{ tabPress: press.myLike }}
      />
      <Tab.Screen name={EnumScreenNames.StackMy} component={NavigatorStackMy} listeners={{ tabPress: press.my }} />
    </Tab.Navigator>
  );
}
