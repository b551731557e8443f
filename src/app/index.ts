import { createElement } from "react";
import { AppRegistry, Text } from "react-native";
import { appConfig } from "@/app/config";

AppRegistry.registerComponent("VeskApp", () => () => createElement(Text, null, appConfig.GRAPHQL_URL));
AppRegistry.runApplication("VeskApp", { rootTag: document.getElementById("root") });
