import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer, type NavigationContainerRef } from "@react-navigation/native";
import { createRef } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import graphqlClient from "@/api/graphql/client";
import { EnumScreenNames } from "@/config/screenNames";
import { NavigatorTabMain } from "@/navigation/navigators/NavigatorTabMain";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { provideScreens, type ScreenTable } from "@/navigation/navigators/screens";
import { rootScreens, tabWrapperScreens } from "@/navigation/navigators/stackScreens";
import { renderScreen } from "@/platform/renderScreen.fixture";
import type { ScreenParams } from "@/routes/screenParams";

const frame = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

const TabWrapper = () => <ScreenStack screens={tabWrapperScreens} />;

const Blank = () => null;
const blankScreens = Object.fromEntries(Object.keys(EnumScreenNames).map((name) => [name, Blank])) as Record<
  keyof typeof EnumScreenNames,
  typeof Blank
>;

/** Renders the app's navigators with their real routes. Screens that are not in `screens` are blank. */
export function renderNavigators(screens: Partial<ScreenTable> = {}) {
  provideScreens({ ...blankScreens, NavigatorStackTabWrapper: TabWrapper, NavigatorTabMain, ...screens });

  const container = createRef<NavigationContainerRef<ScreenParams>>();
  renderScreen(() => (
    <ApolloProvider client={graphqlClient}>
      <SafeAreaProvider initialMetrics={frame}>
        <NavigationContainer ref={container} navigationInChildEnabled>
          <ScreenStack screens={rootScreens} />
        </NavigationContainer>
      </SafeAreaProvider>
    </ApolloProvider>
  ));
  if (!container.current) throw new Error("The navigators were not rendered.");
  return container.current;
}
