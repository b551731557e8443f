import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { CodeGenerator, type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

const SOURCE =
  "node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java";

interface Pages {
  /** Their addresses. All pages of the same origins count too. */
  trusted: string[];
}

/**
 * Gives camera and microphone only to the pages of these sites. On Android, the web view library gives them to any page
 * without a question as soon as the app has the permission, and it has no setting for that. On iOS, the system asks.
 */
const withPageCamera: ConfigPlugin<Pages> = (config, { trusted }) =>
  withDangerousMod(config, [
    "android",
    (project) => {
      const file = join(project.modRequest.projectRoot, SOURCE);
      const origins = trusted.map((address) => JSON.stringify(new URL(address).origin));
      const { contents } = CodeGenerator.mergeContents({
        tag: "page-camera",
        src: readFileSync(file, "utf8"),
        newSrc: `
        android.net.Uri page = request.getOrigin();
        if (!java.util.Arrays.asList(${origins.join(", ")}).contains(page.getScheme() + "://" + page.getEncodedAuthority())) {
            request.deny();
            return;
        }`,
        // The permission request is answered in this method only.
        anchor: /public void onPermissionRequest\(final PermissionRequest request\) \{/,
        offset: 1,
        comment: "//",
      });
      // npm can share the file with other checkouts. A new file changes only this one.
      rmSync(file);
      writeFileSync(file, contents);
      return project;
    },
  ]);

export default withPageCamera;
