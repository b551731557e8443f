import { useReactiveVar } from "@apollo/client/react";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useIsFocused } from "@react-navigation/native";
import { type ComponentType, memo, useEffect, useRef } from "react";
import { Animated, Platform, Pressable, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { IconProps } from "@/assets/icons/createIcon";
import {
  BtnMenuHomeNormal,
  BtnMenuHomeSelected,
  BtnMenuLike,
  BtnMenuLikeNormal,
  BtnMenuMyNormal,
  BtnMenuMySelected,
  BtnMenuSellNormal,
  BtnMenuSellSelected,
  BtnMenuShopNormal,
  BtnMenuShopSelected,
} from "@/assets/icons/tabBar";
import { useBottomTabVisible } from "@/routes/currentRoute";
import { notiVar } from "@/state/messages/notifications";
import { userVar } from "@/state/user/session";
import { BOTTOM_TAB_HEIGHT } from "@/tokens/bottomTabSize";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useIsSecondTap } from "@/ui/press/useIsSecondTap";

interface TabProperties {
  title: string;
  identifier: string;
  focusedIcon: ComponentType<IconProps>;
  icon: ComponentType<IconProps>;
  strokeWidth: number;
}

/** One row per tab, in the order of the navigator's routes. */
const tabProperties: readonly TabProperties[] = [
  {
    title: "홈",
    identifier: "home",
    focusedIcon: BtnMenuHomeSelected,
    icon: BtnMenuHomeNormal,
    strokeWidth: 0.4,
  },
  {
    title: "검색",
    identifier: "search",
    focusedIcon: BtnMenuShopSelected,
    icon: BtnMenuShopNormal,
    strokeWidth: 0.4,
  },
  {
    title: "판매",
    identifier: "sell",
    focusedIcon: BtnMenuSellSelected,
    icon: BtnMenuSellNormal,
    strokeWidth: 0.4,
  },
  {
    title: "관심",
    identifier: "like",
    focusedIcon: BtnMenuLike,
    icon: BtnMenuLikeNormal,
    strokeWidth: 0.2,
  },
  {
    title: "나의베스크",
    identifier: "my",
    focusedIcon: BtnMenuMySelected,
    icon: BtnMenuMyNormal,
    strokeWidth: 0.4,
  },
];

export function VeskBottomTab({ state, navigation }: BottomTabBarProps) {
  const insets = useSafeAreaInsets();
  const isCompanyMember = useReactiveVar(userVar)?.userIsCompanyMember ?? false;
  const fullHeight = BOTTOM_TAB_HEIGHT + insets.bottom;
  const offset = useBottomTabAnimationHelper(useBottomTabVisible(), fullHeight);

  const press = (route: (typeof state.routes)[number], focused: boolean) => {
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (!focused && !event.defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <Animated.View
      accessibilityRole="tablist"
      style={[styles.bar, { height: fullHeight, paddingBottom: insets.bottom, transform: [{ translateY: offset }] }]}
    >
      {state.routes.map((route, index) => {
        const focused = index === state.index;
        const properties = tabProperties[index];
        return (
          properties && (
            <TabItem
              key={`tab-${route.name}`}
              properties={properties}
              focused={focused}
              isCompanyMember={isCompanyMember}
              onPress={() => press(route, focused)}
            />
          )
        );
      })}
    </Animated.View>
  );
}

interface TabItemProps {
  properties: TabProperties;
  focused: boolean;
  isCompanyMember: boolean;
  onPress: () => void;
}

const TabItem = memo(function TabItem({ properties, focused, isCompanyMember, onPress }: TabItemProps) {
  const { title, identifier, strokeWidth } = properties;
  const hasNews = useHasLikeNews() && identifier === "like";
  const Icon = focused ? properties.focusedIcon : properties.icon;
  const color = focused ? colors.black : colors.gray.gray500;
  const isSecondTap = useIsSecondTap();

  return (
    <Pressable
      testID={identifier}
      accessibilityRole="tab"
      accessibilityLabel={hasNews ? `${title}, 새 소식 있음` : title}
      aria-selected={focused}
      onPress={(event) => isSecondTap(event) || onPress()}
      style={styles.item}
    >
      <View>
        <Icon color={color} strokeWidth={strokeWidth} />
        {hasNews && <View style={styles.dot} />}
      </View>
      <Text style={[isCompanyMember ? styles.memberLabel : styles.label, { color }]}>{title}</Text>
    </Pressable>
  );
});

/** True if there are unread keyword notifications or new liked items. */
function useHasLikeNews(): boolean {
  const { unreadKeywordCount, isUnreadFollow } = useReactiveVar(notiVar);
  return unreadKeywordCount > 0 || isUnreadFollow;
}

/** Returns the animated offset that moves the bar out of view. Waits while another screen covers the tabs. */
function useBottomTabAnimationHelper(isVisible: boolean, fullHeight: number) {
  const offset = useRef(new Animated.Value(0)).current;
  const isHostFocused = useIsFocused();

  useEffect(() => {
    if (!isHostFocused) return;
    const animation = Animated.timing(offset, {
      toValue: isVisible ? 0 : fullHeight,
      duration: 300,
      useNativeDriver: Platform.OS !== "web",
    });
    animation.start();
    return () => animation.stop();
  }, [isHostFocused, isVisible, fullHeight, offset]);

  return offset;
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: "row",
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray100,
  },
  item: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.white },
  label: fonts.body.m10,
  memberLabel: fonts.body.l10,
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.red.red600,
  },
});
