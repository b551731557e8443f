import type { ExpoConfig } from "expo/config";

/** A setting of the build: taken from the environment, else the value that suits the local operator. */
function setting(name: string, fallback = ""): string {
  return process.env[name] ?? fallback;
}

/**
 * Everything that differs between builds. An empty service address means "on the local operator":
 * src/app/config.ts completes it, since the browser learns the operator's port only at run time.
 */
const buildSettings = {
  appVersion: setting("APP_VERSION", "3.15.2"),
  sdkVersion: setting("SDK_VERSION", "3.15.2"),
  buildNumber: setting("BUILD_NUMBER", "1"),
  environment: setting("APP_ENVIRONMENT", "development"),
  operatorUrl: setting("OPERATOR_URL"),
  storageKey: setting("STORAGE_KEY", "local-store-key"),
  services: {
    pd: setting("PD_URL"),
    ps: setting("PS_URL"),
    pb: setting("PB_URL"),
    pl: setting("PL_URL"),
    pm: setting("PM_URL"),
    pc: setting("PC_URL"),
    gateway: setting("GATEWAY_URL"),
    resize: setting("RESIZE_URL"),
    media: setting("MEDIA_URL"),
    web: setting("WEB_URL"),
    realtime: setting("REALTIME_URL"),
    functions: setting("FUNCTIONS_URL"),
  },
  deepLinkRoot: setting("DEEPLINK_ROOT"),
  appStore: { iOS: setting("APP_STORE_URL"), ANDROID: setting("PLAY_STORE_URL") },
  gatewayReferer: {
    ios: setting("IOS_STORE_ID", "id0000000000"),
    android: setting("ANDROID_PACKAGE", "local.vesk.app"),
  },
  naver: {
    consumerKey: setting("NAVER_CONSUMER_KEY", "local"),
    consumerSecret: setting("NAVER_CONSUMER_SECRET", "local"),
  },
  kakaoAppKey: setting("KAKAO_APP_KEY", "local"),
  appleClientId: setting("APPLE_CLIENT_ID", "local.vesk.signin"),
  facebookAppId: setting("FACEBOOK_APP_ID", "0"),
  facebookClientToken: setting("FACEBOOK_CLIENT_TOKEN", "local"),
  iamportId: setting("IAMPORT_ID", "imp00000000"),
  appsFlyer: { devKey: setting("APPS_FLYER_DEV_KEY", "local"), appId: setting("APPS_FLYER_APP_ID", "0") },
  channelIoPluginKey: setting("CHANNEL_IO_PLUGIN_KEY", "local"),
  updateKeys: { iOS: setting("UPDATE_KEY_IOS"), ANDROID: setting("UPDATE_KEY_ANDROID") },
  braze: {
    iosKey: setting("BRAZE_IOS_KEY", "local"),
    androidKey: setting("BRAZE_ANDROID_KEY", "local"),
    endpoint: setting("BRAZE_ENDPOINT", "local"),
  },
  monitoring: {
    clientToken: setting("DATADOG_CLIENT_TOKEN", "local"),
    applicationId: setting("DATADOG_APPLICATION_ID", "local"),
    firstPartyHosts: setting("FIRST_PARTY_HOSTS", "localhost").split(","),
  },
};

export type BuildSettings = typeof buildSettings;

const config: ExpoConfig = {
  name: "VESK",
  slug: "vesk",
  version: "3.15.2",
  scheme: "vesk",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["ios", "android", "web"],
  ios: { bundleIdentifier: setting("IOS_BUNDLE_ID", "local.vesk.app") },
  android: { package: setting("ANDROID_PACKAGE", "local.vesk.app") },
  web: { bundler: "metro", output: "single" },
  extra: buildSettings,
};

export default config;
