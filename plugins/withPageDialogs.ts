import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { CodeGenerator, type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

const SOURCE = "node_modules/react-native-webview/apple/RNCWebViewImpl.m";

/** The methods that show a page's dialogs, the number of lines before their code, and the answer of a closed dialog. */
const dialogs = [
  { tag: "alert", anchor: /runJavaScriptAlertPanelWithMessage:/, offset: 2, answer: "" },
  { tag: "confirm", anchor: /runJavaScriptConfirmPanelWithMessage:/, offset: 1, answer: "NO" },
  { tag: "prompt", anchor: /runJavaScriptTextInputPanelWithPrompt:/, offset: 1, answer: "nil" },
];

/**
 * Suppresses the dialogs of web pages that a screen covers. On iOS, the web view library shows them above everything and
 * without the page's address, so that a question for a password would seem to come from the app.
 */
const withPageDialogs: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "ios",
    (project) => {
      const file = join(project.modRequest.projectRoot, SOURCE);
      const contents = dialogs.reduce(
        (src, { tag, anchor, offset, answer }) => {
          const newSrc = `  if (self.window == nil) { completionHandler(${answer}); return; }`;
          return CodeGenerator.mergeContents({ tag: `page-${tag}`, src, newSrc, anchor, offset, comment: "//" })
            .contents;
        },
        readFileSync(file, "utf8"),
      );
      // npm can share the file with other checkouts. A new file changes only this one.
      rmSync(file);
      writeFileSync(file, contents);
      return project;
    },
  ]);

export default withPageDialogs;
