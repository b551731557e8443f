// Expo's runtime loads the code of dynamic imports.
import "expo";
import "@/app/polyfills";
import { AppRegistry, Platform } from "react-native";
import { registerBackgroundPush } from "@/app/backgroundPush";
import { HeadlessCheck } from "@/app/HeadlessCheck";
import { fixPictureDefaults } from "@/app/pictureDefaults";
import { loadSharedCodeOnDemand } from "@/app/sharedCode";
import { fixTextDefaults } from "@/app/textDefaults";
import { enableMouseDrag } from "@/platform/mouse";
import { keepSplash } from "@/platform/splash";

const REGISTERED_NAME = "VeskApp";

loadSharedCodeOnDemand();
enableMouseDrag();
keepSplash();
fixTextDefaults();
fixPictureDefaults();
registerBackgroundPush();
AppRegistry.registerComponent(REGISTERED_NAME, () => HeadlessCheck);

if (Platform.OS === "web") {
  AppRegistry.runApplication(REGISTERED_NAME, { rootTag: document.getElementById("root") });
}
