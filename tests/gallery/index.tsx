/** Shows the components of the design system in their states. The app does not load this. */
import "@/app/polyfills";
import { NavigationContainer } from "@react-navigation/native";
import { AppRegistry, ScrollView, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { registerStyles } from "@/tokens/theme";
import { loadFonts } from "@/ui/fonts/loadFonts";
import { enableNumbePlugin } from "@/ui/format/number";
import { chapters } from "./chapters";

function Gallery() {
  const name = location.hash.slice(1);
  const Chapter = chapters[name];
  if (!Chapter) throw new Error(`No such chapter: ${name}. There are ${Object.keys(chapters).join(", ")}.`);
  return (
    <SafeAreaProvider>
      <NavigationContainer>
        <GestureHandlerRootView style={{ flex: 1 }}>
          <ScrollView>
            <Chapter />
            <View testID="end" />
          </ScrollView>
        </GestureHandlerRootView>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

enableNumbePlugin();
registerStyles();
loadFonts();
AppRegistry.registerComponent("Gallery", () => Gallery);
AppRegistry.runApplication("Gallery", { rootTag: document.getElementById("root") });
