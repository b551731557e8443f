import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from "expo/config-plugins";

/** Declares the URL schemes of other apps. Without this, both systems report that these apps are not installed. */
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
