import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { ConfigPlugin } from "expo/config-plugins";

export interface FirebaseSettings {
  projectId: string;
  senderId: string;
  apiKey: string;
  databaseUrl: string;
  iosAppId: string;
  androidAppId: string;
}

const FOLDER = ".expo/firebase";

/** Firebase's native builds read their settings from files. Generates the files that the config does not provide. */
const withFirebaseFiles: ConfigPlugin<FirebaseSettings> = (config, settings) => {
  const folder = join(config._internal?.projectRoot ?? ".", FOLDER);
  const write = (name: string, text: string) => {
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, name), text);
    return `./${FOLDER}/${name}`;
  };

  const android = config.android ?? {};
  const ios = config.ios ?? {};
  return {
    ...config,
    android: {
      ...android,
      googleServicesFile:
        android.googleServicesFile || write("google-services.json", androidFile(settings, android.package ?? "")),
    },
    ios: {
      ...ios,
      googleServicesFile:
        ios.googleServicesFile || write("GoogleService-Info.plist", iosFile(settings, ios.bundleIdentifier ?? "")),
    },
  };
};

function androidFile(settings: FirebaseSettings, packageName: string): string {
  return JSON.stringify(
    {
      project_info: {
        project_number: settings.senderId,
        project_id: settings.projectId,
        firebase_url: settings.databaseUrl,
        storage_bucket: `${settings.projectId}.appspot.com`,
      },
      client: [
        {
          client_info: {
            mobilesdk_app_id: settings.androidAppId,
            android_client_info: { package_name: packageName },
          },
          oauth_client: [],
          api_key: [{ current_key: settings.apiKey }],
          services: { appinvite_service: { other_platform_oauth_client: [] } },
        },
      ],
      configuration_version: "1",
    },
    null,
    2,
  );
}

function iosFile(settings: FirebaseSettings, bundleId: string): string {
  const entries = {
    API_KEY: settings.apiKey,
    BUNDLE_ID: bundleId,
    DATABASE_URL: settings.databaseUrl,
    GCM_SENDER_ID: settings.senderId,
    GOOGLE_APP_ID: settings.iosAppId,
    PLIST_VERSION: "1",
    PROJECT_ID: settings.projectId,
    STORAGE_BUCKET: `${settings.projectId}.appspot.com`,
  };
  const rows = Object.entries(entries).map(([key, value]) => `  <key>${key}</key>\n  <string>${value}</string>`);
  return `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
${rows.join("\n")}
</dict>
</plist>
`;
}

export default withFirebaseFiles;
