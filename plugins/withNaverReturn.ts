import { type ConfigPlugin, withAppDelegate } from "expo/config-plugins";

/** What the sign-in's own plugin writes: it answers for every address of the app's scheme. */
const CLAIM = /if \(url\.scheme == "(\w+)"\) \{\s*return (NaverThirdPartyLoginConnection\..+)\s*\}/;

/** The host of the addresses with which Naver returns from a sign-in. */
const RETURN = "thirdPartyLoginResult";

/**
 * Leaves Naver's sign-in its own addresses. All others go on to the script, such as the return from a bank's app.
 * Stands before that plugin in the config, because the last plugin edits the file first.
 */
const withNaverReturn: ConfigPlugin = (config) =>
  withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    if (!CLAIM.test(contents)) throw new Error("Naver's plugin has changed what it writes into the app's delegate.");
    project.modResults.contents = contents.replace(
      CLAIM,
      `if url.scheme == "$1", url.host == "${RETURN}", $2 { return true }`,
    );
    return project;
  });

export default withNaverReturn;
