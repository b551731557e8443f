import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const SERVICE = "com.asterinet.react.bgactions.RNBackgroundActionsTask";

/** Android lets a service run behind other apps only if the manifest says what for: here, to upload photographs. */
const withBackgroundTask: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = application.service?.filter(({ $ }) => $["android:name"] !== SERVICE) ?? [];
    application.service = [...others, { $: { "android:name": SERVICE, "android:foregroundServiceType": "dataSync" } }];
    return project;
  });

export default withBackgroundTask;
