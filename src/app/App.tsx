import { ApolloProvider } from "@apollo/client/react";
import { QueryClientProvider } from "@tanstack/react-query";
import { Provider as AtomProvider } from "jotai";
import { memo, type PropsWithChildren, useEffect } from "react";
import { LogBox, Platform } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider as StoreProvider } from "react-redux";
import graphqlClient from "@/api/graphql/client";
import { AppCommon } from "@/app/AppCommon";
import { Appcontents } from "@/app/Appcontents";
import { GestureHandlerConsumer } from "@/app/GestureHandlerConsumer";
import { GestureRoot } from "@/app/GestureRoot";
import { getDatadogConfiguration } from "@/app/monitoringConfiguration";
import { screens } from "@/app/screens";
import { appConfig, buildSettings } from "@/config/appConfig";
import { provideScreens } from "@/navigation/navigators/screens";
import { logAppOpen } from "@/platform/analytics";
import { setFacebookApp } from "@/platform/facebook";
import { KeyboardProvider } from "@/platform/keyboard";
import { MonitoringProvider, setMonitoringAttributes } from "@/platform/monitoring";
import { initializeNaver } from "@/platform/naver";
import { withUpdates } from "@/platform/updates";
import { queryClient } from "@/state/serverLists/queryClient";
import { store } from "@/state/store";
import { registerStyles } from "@/tokens/theme";
import { enableNumbePlugin } from "@/ui/format/number";
import { LayerStack, PageLayer } from "@/ui/overlay/layer/LayerStack";

// Warnings stay in the console, because their overlay would cover the tab bar.
LogBox.ignoreAllLogs();
provideScreens(screens);
enableNumbePlugin();
registerStyles();
const monitoringConfiguration = getDatadogConfiguration();
setFacebookApp(buildSettings.facebookAppId);

const ReactQueryProvider = memo(function ReactQueryProvider({ children }: PropsWithChildren) {
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
});

function useAppInit() {
  useEffect(() => {
    logAppOpen().catch(() => undefined);
  }, []);
}

function Root() {
  useEffect(() => {
    initializeNaver(Platform.OS === "ios" ? appConfig.NAVER.iOS : appConfig.NAVER.ANDROID);
  }, []);
  useAppInit();

  return (
    <MonitoringProvider configuration={monitoringConfiguration} onInitialization={() => setMonitoringAttributes({})}>
      <SafeAreaProvider>
        <ReactQueryProvider>
          <AtomProvider>
            <StoreProvider store={store}>
              <ApolloProvider client={graphqlClient}>
                <LayerStack>
                  <PageLayer>
                    <KeyboardProvider>
                      <GestureRoot>
                        <GestureHandlerConsumer>
                          <Appcontents />
                        </GestureHandlerConsumer>
                      </GestureRoot>
                    </KeyboardProvider>
                  </PageLayer>
                  <AppCommon />
                </LayerStack>
              </ApolloProvider>
            </StoreProvider>
          </AtomProvider>
        </ReactQueryProvider>
      </SafeAreaProvider>
    </MonitoringProvider>
  );
}

export const App = withUpdates(Root, Platform.OS === "ios" ? appConfig.CODE_PUSH.iOS : appConfig.CODE_PUSH.ANDROID);
