import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/**
 * Android hands a push to one service only, and both Firebase's library and the marketing SDK offer one. Firebase's
 * does nothing with it, since that library hears of pushes through a receiver of its own.
 */
const IDLE_PUSH_SERVICE = "io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService";

/** Decides where the libraries' manifests, which Gradle merges into the app's, contradict it or each other. */
const withSettledManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);

    // The attribution SDK allows backups; without this word the merge fails.
    application.$["tools:replace"] = "android:allowBackup";

    const services = application.service?.filter(({ $ }) => $["android:name"] !== IDLE_PUSH_SERVICE) ?? [];
    application.service = [...services, { $: { "android:name": IDLE_PUSH_SERVICE, "tools:node": "remove" } }];
    return project;
  });

export default withSettledManifest;
