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
  /** The app's own servers, which must never be reached without encryption. Empty: Android keeps its usual rule. */
  encrypted: string[];
}

/**
 * Lets web views load plain http, which some banks' payment and certification pages still use. iOS knows such a rule.
 * Android has one rule for the whole app, so it gets one that leaves out the app's own servers; it counts more than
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
