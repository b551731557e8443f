import { Platform } from "react-native";
import { appConfig } from "@/config/appConfig";
import { getBuildNumber, getInstalledVersion } from "@/platform/device";

/** The version of the script, and that of the installed app which runs it. */
export function versionLine(): string {
  const installed = getInstalledVersion();
  const build = getBuildNumber();
  const isBuildTold = appConfig.IS_DEVELOPMENT && Platform.OS === "android" && build;
  const inside = isBuildTold ? `${installed} (${build})` : installed;
  return `현재 버전 ${appConfig.APP_VERSION} ${installed && `(${inside})`}`;
}
