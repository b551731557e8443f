import type { ConfigPlugin } from "expo/config-plugins";

/**
 * Makes both systems open the app for the attribution service's short links. All of the app's links have the same host
 * and the same first path segment, the id of its link template. The systems support this only for https.
 */
const withShortLinks: ConfigPlugin<{ root: string }> = (config, { root }) => {
  if (!root.startsWith("https://")) return config;
  const { hostname, pathname } = new URL(root);
  const filter = {
    action: "VIEW",
    autoVerify: true,
    category: ["BROWSABLE", "DEFAULT"],
    data: { scheme: "https", host: hostname, pathPrefix: `/${pathname.split("/")[1]}` },
  };

  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [...(config.ios?.associatedDomains ?? []), `applinks:${hostname}`] },
    android: { ...config.android, intentFilters: [...(config.android?.intentFilters ?? []), filter] },
  };
};

export default withShortLinks;
