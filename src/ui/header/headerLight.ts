import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { colors } from "@/tokens/colors";

/** The options of the few screens that use the navigator's own header. */
export const headerLight = {
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.white },
  headerTintColor: colors.black,
  headerTitleStyle: { fontFamily: "Pretendard-Bold", fontSize: 18 },
  headerBackButtonDisplayMode: "minimal",
} satisfies NativeStackNavigationOptions;
