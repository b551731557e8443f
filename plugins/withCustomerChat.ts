import {
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
  withProjectBuildGradle,
} from "expo/config-plugins";

const MICROPHONE = "android.permission.RECORD_AUDIO";

interface Insertion {
  tag: string;
  newSrc: string;
  /** The new line follows the one that matches. */
  anchor: RegExp;
}

const insert = (src: string, insertion: Insertion) =>
  CodeGenerator.mergeContents({ ...insertion, src, offset: 1, comment: "//" }).contents;

interface Texts {
  /** Shown when the messenger asks for the microphone. Without it iOS ends the app, and the store refuses the upload. */
  microphone: string;
}

/** The customer-chat messenger wants to be told when the app starts, and comes from a repository of its own. */
const withCustomerChat: ConfigPlugin<Texts> = (config, { microphone }) => {
  const withMicrophone = withInfoPlist(config, (project) => {
    project.modResults.NSMicrophoneUsageDescription = microphone;
    return project;
  });

  // Other plugins block what they do not need themselves. The messenger's own manifest says whether it does.
  const withUnblocked = withAndroidManifest(withMicrophone, (project) => {
    const { manifest } = project.modResults;
    manifest["uses-permission"] = manifest["uses-permission"]?.filter(({ $ }) => $["android:name"] !== MICROPHONE);
    return project;
  });

  const withRepository = withProjectBuildGradle(withUnblocked, (project) => {
    project.modResults.contents = insert(project.modResults.contents, {
      tag: "customer-chat-repository",
      newSrc: "    maven { url 'https://maven.channel.io/maven2' }",
      anchor: /maven \{ url 'https:\/\/www\.jitpack\.io' \}/,
    });
    return project;
  });

  const withAndroidStart = withMainApplication(withRepository, (project) => {
    const withImport = insert(project.modResults.contents, {
      tag: "customer-chat-import",
      newSrc: "import com.zoyi.channel.plugin.android.ChannelIO",
      anchor: /^import android\.content\.res\.Configuration/m,
    });
    project.modResults.contents = insert(withImport, {
      tag: "customer-chat-start",
      newSrc: "    ChannelIO.initialize(this)",
      anchor: /loadReactNative\(this\)/,
    });
    return project;
  });

  return withAppDelegate(withAndroidStart, (project) => {
    const withImport = insert(project.modResults.contents, {
      tag: "customer-chat-import",
      newSrc: "import ChannelIOFront",
      anchor: /^import React$/m,
    });
    project.modResults.contents = insert(withImport, {
      tag: "customer-chat-start",
      newSrc: "    ChannelIO.initialize(application)",
      anchor: /reactNativeFactory = factory/,
    });
    return project;
  });
};

export default withCustomerChat;
