import { type ConfigPlugin, withAppDelegate } from "expo/config-plugins";

/** The code that Naver's own plugin generates. It handles all addresses with the app's scheme. */
const GENERATED_CODE = /if \(url\.scheme == "(\w+)"\) \{\s*return (NaverThirdPartyLoginConnection\..+)\s*\}/;

/** The host of the addresses that return from a Naver sign-in. */
const RETURN_HOST = "thirdPartyLoginResult";

/**
 * Limits Naver's sign-in to its own addresses, so that the app receives all others, such as the return from a bank's
 * app. Must come before Naver's plugin in the config, because the last plugin edits the file first.
 */
const withNaverReturn: ConfigPlugin = (config) =>
  withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    if (!GENERATED_CODE.test(contents))
      throw new Error("The code that Naver's plugin generates in AppDelegate has changed.");
    project.modResults.contents = contents.replace(
      GENERATED_CODE,
      `if url.scheme == "$1", url.host == "${RETURN_HOST}", $2 { return true }`,
    );
    return project;
  });

export default withNaverReturn;
