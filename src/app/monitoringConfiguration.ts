import { Platform } from "react-native";
import { mapResourceEvent } from "@/app/resourceEventMapper";
import { appConfig, buildSettings, EnumAppEnvironment } from "@/config/appConfig";
import type { MonitoringConfiguration } from "@/platform/monitoring/types";

const environmentNames: Record<string, string> = {
  [EnumAppEnvironment.Dev]: "dev",
  [EnumAppEnvironment.Staging]: "staging",
  [EnumAppEnvironment.Prod]: "prod",
};

const servicePrefixes: Partial<Record<typeof Platform.OS, string>> = {
  ios: "VESK_APP_IOS_",
  android: "VESK_APP_ANDROID_",
};

/** "3.15.2_hotfix" is version 3.15.2 with the suffix "hotfix". */
function splitVersion(text: string): { version: string; versionSuffix?: string } {
  const [version = "", suffix] = text.split("_");
  return suffix ? { version, versionSuffix: suffix } : { version };
}

export function getDatadogConfiguration(): MonitoringConfiguration {
  const environment = environmentNames[appConfig.ENVIRONMENT] ?? appConfig.ENVIRONMENT;
  const prefix = servicePrefixes[Platform.OS];

  return {
    clientToken: buildSettings.monitoring.clientToken,
    applicationId: buildSettings.monitoring.applicationId,
    environment,
    site: "US1",
    ...(prefix && { serviceName: prefix + environment }),
    ...splitVersion(appConfig.APP_VERSION),
    trackInteractions: false,
    trackResources: true,
    trackErrors: true,
    trackBackgroundEvents: true,
    nativeCrashReports: true,
    longTaskThresholdMs: 500,
    sessionSampleRate: 100,
    resourceTracingSampleRate: 80,
    firstPartyHosts: buildSettings.monitoring.firstPartyHosts,
    resourceEventMapper: mapResourceEvent,
  };
}
