import { createElement } from "react";
import { AppRegistry, Platform, Text } from "react-native";

AppRegistry.registerComponent("blank", () => () => createElement(Text, null, "blank"));

if (Platform.OS === "web") {
  AppRegistry.runApplication("blank", { rootTag: document.getElementById("root") });
}
