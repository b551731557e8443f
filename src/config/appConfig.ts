/*
 * Turns the settings embedded in the build into one object of addresses and keys. Everything is
 * evaluated once on import, in order: `buildSettings`, then `OPERATOR_URL`, then the service
 * addresses, then `appConfig`. Keep that order, since each step reads the results of earlier ones.
 */
import Constants from "expo-constants";
import { Platform } from "react-native";
import type { BuildSettings } from "../../app.config";

/**
 * The object and the type share a name, so `EnumAppEnvironment.Prod` works as a value while the
 * type is the union of the three strings.
 */
export const EnumAppEnvironment = {
  Dev: "development",
  Staging: "staging",
  Prod: "production",
} as const;
export type EnumAppEnvironment = (typeof EnumAppEnvironment)[keyof typeof EnumAppEnvironment];

/**
 * The cast checks nothing at run time. The settings must be present, because the constants below
 * read their properties while the module loads.
 */
export const buildSettings = Constants.expoConfig?.extra as BuildSettings;

/** The address of the local operator. A page that the operator itself serves uses its own origin. */
export const OPERATOR_URL =
  buildSettings.operatorUrl || (Platform.OS === "web" ? globalThis.location.origin : "http://localhost:4000");

/**
 * Derived from the settings type, so a misspelled service name fails to compile.
 */
type Service = keyof BuildSettings["services"];

/**
 * Uses `||`, so an empty address falls back just like a missing one. The fallback is a path on the
 * operator named after the service: "pd" becomes `/pd` under `OPERATOR_URL`.
 */
function serviceUrl(service: Service): string {
  return buildSettings.services[service] || `${OPERATOR_URL}/${service}`;
}

/**
 * These four are resolved once here because several entries below build on them.
 */
const pd = serviceUrl("pd");
const resize = serviceUrl("resize");
const media = serviceUrl("media");
const web = serviceUrl("web");

/**
 * Android uses this object as it is, and iOS spreads it and adds two keys of its own.
 */
const naver = {
  consumerKey: buildSettings.naver.consumerKey,
  consumerSecret: buildSettings.naver.consumerSecret,
  appName: "VESK",
};

/**
 * `IS_DEVELOPMENT` is true for staging as well, since it only compares with production. `as const`
 * makes the entries read-only for the type checker but does not freeze the object.
 */
export const appConfig = {
  APP_VERSION: buildSettings.appVersion,
  SDK_VERSION: buildSettings.sdkVersion,
  IS_DEVELOPMENT: buildSettings.environment !== EnumAppEnvironment.Prod,
  ENVIRONMENT: buildSettings.environment as EnumAppEnvironment,

  SERVER_URL: pd,
  GRAPHQL_URL: `${pd}/graphql`,
  GRAPHQL_URL2: `${serviceUrl("ps")}/graphql`,
  GRAPHQL_URL3: `${serviceUrl("pb")}/graphql`,
  GRAPHQL_URL4: `${serviceUrl("pl")}/graphql`,
  GRAPHQL_URL5: `${serviceUrl("pm")}/graphql`,
  GRAPHQL_URL6: `${serviceUrl("pc")}/graphql`,
  GATEWAY_SERVER_URL: `${serviceUrl("gateway")}/GatewayBatch`,
  JPG_URL: `${pd}/image-uploader/jpg`,
  PNG_URL: `${pd}/image-uploader/png`,
  PC_JPG_URL: `${serviceUrl("pc")}/image-uploader/jpg`,
  FIREBASE: { PATH_CHAT: "/chat", PATH_LIST: "/list", URL: buildSettings.realtimeDatabase },
  FIREBASE_APP_BINARY_CHECK_API: `${serviceUrl("functions")}/appServerlessData`,

  ON_DEMAND_RESIZE_URL_BASE: `${resize}/media/ITEM/images`,
  ON_DEMAND_RESIZE_URL_CHAT: `${resize}/media/PM/CHAT/images`,
  ON_DEMAND_RESIZE_URL_MOMENT: `${resize}/media/PC/POST/images`,
  ON_DEMAND_RESIZE_URL_DESIGNER: `${resize}/media/DESIGNER/images`,
  ON_DEMAND_RESIZE_EXTERNAL_ITEM_EXTRA_URL_BASE: `${media}/m/EXTRA`,
  CLOUD_FRONT_URL: media,

  WEB_URL: web,
  SHARE_ROOT_URL: `${web}/products/`,
  brandPayCard: `${web}/toss/card/`,
  brandPayAccount: `${web}/toss/account/`,
  brandPayAccountOrCard: `${web}/toss/accountorcard/`,
  brandPayManage: `${web}/brandpay/manage/`,
  tossQuickTransfer: `${web}/toss/quick-transfer/`,
  PAYMENT_PROVIDER_URL: buildSettings.paymentProvider || web,

  DEEPLINK_ROOT: buildSettings.deepLinkRoot || `${OPERATOR_URL}/link`,
  APP_STORE: {
    iOS: buildSettings.appStore.iOS || `${OPERATOR_URL}/store/ios`,
    ANDROID: buildSettings.appStore.ANDROID || `${OPERATOR_URL}/store/android`,
  },

  NAVER: {
    iOS: { ...naver, serviceUrlSchemeIOS: "vesk", disableNaverAppAuthIOS: true },
    ANDROID: naver,
  },
  APPLE_CLIENT_ID: buildSettings.appleClientId,
  IAMPORT_ID: buildSettings.iamportId,
  KCP_SITE_CODE: buildSettings.kcpSiteCode,
  CUSTOMS_CODE_URL: `${buildSettings.customsSite}/csp/persIndex.do`,
  IAMPORT_CERT_ID: buildSettings.iamportId,
  APPS_FLYER_DEV_KEY: buildSettings.appsFlyer.devKey,
  APPS_FLYER_APP_ID: buildSettings.appsFlyer.appId,
  CHANNEL_IO_PLUGIN_KEY: buildSettings.channelIoPluginKey,
  CODE_PUSH: buildSettings.updateKeys,
} as const;
