import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from "expo/config-plugins";

/** Both systems tell an app about other apps only when it has named their address schemes beforehand. */
const withOutsideApps: ConfigPlugin<{ schemes: string[] }> = (config, { schemes }) => {
  const withIos = withInfoPlist(config, (project) => {
    const known = project.modResults.LSApplicationQueriesSchemes ?? [];
    project.modResults.LSApplicationQueriesSchemes = [...new Set([...known, ...schemes])];
    return project;
  });

  return withAndroidManifest(withIos, (project) => {
    project.modResults.manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      })),
    });
    return project;
  });
};

export default withOutsideApps;
