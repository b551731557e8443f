import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
} from "expo/config-plugins";

const FILE = "network_security_config";

interface Servers {
  /** The app's own servers, which must only be reached by https. If empty, Android keeps its default rule. */
  encrypted: string[];
}

/**
 * Allows http pages in web views, because some banks still use them for payment and certification. iOS has a setting for
 * web views only. Android's setting applies to the whole app, so it excludes the app's own servers. It overrides
 * `usesCleartextTraffic`.
 */
const withHttpPages: ConfigPlugin<Servers> = (config, { encrypted }) => {
  const withIos = withInfoPlist(config, (project) => {
    const known = Object(project.modResults.NSAppTransportSecurity);
    project.modResults.NSAppTransportSecurity = { ...known, NSAllowsArbitraryLoadsInWebContent: true };
    return project;
  });
  if (encrypted.length === 0) return withIos;

  const withAttribute = withAndroidManifest(withIos, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:networkSecurityConfig"] = `@xml/${FILE}`;
    return project;
  });
  return withDangerousMod(withAttribute, [
    "android",
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, "app/src/main/res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${FILE}.xml`), androidRule(encrypted));
      return project;
    },
  ]);
};

function androidRule(servers: string[]): string {
  const domains = servers.map((server) => `    <domain includeSubdomains="true">${server}</domain>`);
  return `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
  <domain-config cleartextTrafficPermitted="false">
${domains.join("\n")}
  </domain-config>
</network-security-config>
`;
}

export default withHttpPages;
