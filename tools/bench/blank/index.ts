import { createElement } from "react";
import { AppRegistry, Platform, Text } from "react-native";

/** The native side starts the shop's app by this name, and so this one too. */
const NAME = "VeskApp";

AppRegistry.registerComponent(NAME, () => () => createElement(Text, null, "blank"));

if (Platform.OS === "web") {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById("root") });
}
