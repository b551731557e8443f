import { createElement } from "react";
import { AppRegistry, Platform, Text } from "react-native";

/** Must be the name of the real app, because the simulated native side starts that name. */
const NAME = "VeskApp";

AppRegistry.registerComponent(NAME, () => () => createElement(Text, null, "blank"));

if (Platform.OS === "web") {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById("root") });
}
