const { createHash } = require("node:crypto");
const { readFileSync } = require("node:fs");
const { join } = require("node:path");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push("woff2");

// The web bundle contains the build settings in a transformed module, so a change of settings must clear the cache.
// A phone's script reads them from the native side, and keeps its cache.
const isPhoneScript = process.argv.includes("export:embed") && !process.argv.includes("web");
const settings = isPhoneScript ? {} : getConfig(__dirname, { skipPlugins: true }).exp.extra;
const plugin = readFileSync(join(__dirname, "tools/bundler/directImports.js"));
config.cacheVersion = createHash("sha1").update(JSON.stringify(settings)).update(plugin).digest("hex");

// Evaluates each module when it is first used, so that the app starts faster.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** Replaces the default entry of some packages. */
const ENTRIES = {
  // The default entry imports all of graphql, but only needs the parser.
  "graphql-tag": "graphql-tag/lib/index.js",
  // The default entry also contains a DOM builder and a serializer, which the app does not use.
  htmlparser2: "htmlparser2/dist/Parser.js",
};
/** These make the web app start faster. */
const WEB_ENTRIES = {
  ...ENTRIES,
  // One module instead of fifty.
  axios: "axios/dist/esm/axios.js",
  // The compiled version imports all of react-native-web.
  "@shopify/flash-list": "@shopify/flash-list/src/index.ts",
};
const PAYMENT_WEB_VIEW = join(__dirname, "src/platform/payment/ServiceWebView.tsx");

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === "react-native-webview" && context.originModulePath.includes("node_modules/iamport-react-native/")) {
    return { type: "sourceFile", filePath: PAYMENT_WEB_VIEW };
  }
  const entries = platform === "web" ? WEB_ENTRIES : ENTRIES;
  return Object.hasOwn(entries, name)
    ? { type: "sourceFile", filePath: join(__dirname, "node_modules", entries[name]) }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
