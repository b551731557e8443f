/** Reloads a list that is pulled down at its top. */
export { RefreshControl } from "react-native";
