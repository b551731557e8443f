import { trackErrorBase, trackLogBase } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { setAttributionData, startAttribution } from "@/platform/attribution";
import { getMarketingDeviceId } from "@/platform/marketing";

const { APPS_FLYER_APP_ID: appId, APPS_FLYER_DEV_KEY: devKey, IS_DEVELOPMENT: isDebug } = appConfig;

async function sendMarketingDeviceId() {
  const brazeCustomerId = await getMarketingDeviceId();
  if (brazeCustomerId) setAttributionData({ brazeCustomerId });
}

export async function appsflyerInit() {
  sendMarketingDeviceId().catch(() => undefined);
  try {
    const result = await startAttribution({ devKey, appId, isDebug, trackingAuthorizationWait: 10 });
    if (isDebug) return;
    const message = `appsFlyer init result (${appId})`;
    trackLogBase({ type: "info", message, context: { result: JSON.stringify(result) } });
  } catch (error) {
    if (!isDebug) trackErrorBase({ error });
  }
}
