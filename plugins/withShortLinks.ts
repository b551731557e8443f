import type { ConfigPlugin } from "expo/config-plugins";

/**
 * Has both systems open the app for the attribution service's short links. All links of the app share the host and the
 * first part of the path, which names its template there. The systems do this for https alone.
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
