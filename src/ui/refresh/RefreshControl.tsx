/** Pull-to-refresh for a list. */
export { RefreshControl } from "react-native";
