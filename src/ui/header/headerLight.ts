import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";

/** For the few screens whose bar the navigator draws. */
export const headerLight = {
  headerShadowVisible: false,
  headerStyle: { backgroundColor: "#fff" },
  headerTintColor: "#000",
  headerTitleStyle: { fontFamily: "Pretendard-Bold", fontSize: 18 },
  headerBackButtonDisplayMode: "minimal",
} satisfies NativeStackNavigationOptions;
