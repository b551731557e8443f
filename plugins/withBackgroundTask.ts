import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const SERVICE = "com.asterinet.react.bgactions.RNBackgroundActionsTask";

/** Declares the service that uploads photos in the background. Android requires its type in the manifest. */
const withBackgroundTask: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = application.service?.filter(({ $ }) => $["android:name"] !== SERVICE) ?? [];
    application.service = [...others, { $: { "android:name": SERVICE, "android:foregroundServiceType": "dataSync" } }];
    return project;
  });

export default withBackgroundTask;
