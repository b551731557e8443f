import { Platform } from "react-native";
import { appConfig } from "@/config/appConfig";
import { getBuildNumber, getInstalledVersion } from "@/platform/device";

/** The version of the JavaScript bundle, followed by that of the installed app. */
export function versionLine(): string {
  const installed = getInstalledVersion();
  const build = getBuildNumber();
  const showsBuild = appConfig.IS_DEVELOPMENT && Platform.OS === "android" && build;
  const appVersion = showsBuild ? `${installed} (${build})` : installed;
  return `현재 버전 ${appConfig.APP_VERSION} ${installed && `(${appVersion})`}`;
}
