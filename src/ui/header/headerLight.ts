import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { colors } from "@/tokens/colors";

/** For the few screens whose bar the navigator draws. */
export const headerLight = {
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.white },
  headerTintColor: colors.black,
  headerTitleStyle: { fontFamily: "Pretendard-Bold", fontSize: 18 },
  headerBackButtonDisplayMode: "minimal",
} satisfies NativeStackNavigationOptions;
