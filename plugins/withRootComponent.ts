import { type ConfigPlugin, withAppDelegate, withMainActivity } from "expo/config-plugins";

const IS_HEADLESS = "application.applicationState == .background && launchOptions?[.remoteNotification] != nil";

/**
 * Makes the native projects start the component that is registered under this name. On iOS, `isHeadless` is true if a
 * push has started the app in the background.
 */
const withRootComponent: ConfigPlugin<{ name: string }> = (config, { name }) => {
  const withAndroid = withMainActivity(config, (project) => {
    project.modResults.contents = replaceOnce(
      project.modResults.contents,
      /getMainComponentName\(\): String = "\w+"/,
      `getMainComponentName(): String = "${name}"`,
    );
    return project;
  });
  return withAppDelegate(withAndroid, (project) => {
    project.modResults.contents = replaceOnce(
      project.modResults.contents,
      /withModuleName: "\w+",(\s+)in: window,(\s+initialProperties: .*)?/,
      `withModuleName: "${name}",$1in: window,$1initialProperties: ["isHeadless": ${IS_HEADLESS}],`,
    );
    return project;
  });
};

function replaceOnce(source: string, pattern: RegExp, replacement: string): string {
  if (!pattern.test(source)) throw new Error(`The project template no longer has ${pattern}`);
  return source.replace(pattern, replacement);
}

export default withRootComponent;
