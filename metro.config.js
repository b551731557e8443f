const { createHash } = require("node:crypto");
const { readFileSync } = require("node:fs");
const { join } = require("node:path");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push("woff2");

// The web bundle holds the build's settings inside a transformed module: other settings, other transforms.
// A phone's script gets them from its native part, and keeps its cache.
const isPhoneScript = process.argv.includes("export:embed") && !process.argv.includes("web");
const settings = isPhoneScript ? {} : getConfig(__dirname, { skipPlugins: true }).exp.extra;
const plugin = readFileSync(join(__dirname, "tools/bundler/directImports.js"));
config.cacheVersion = createHash("sha1").update(JSON.stringify(settings)).update(plugin).digest("hex");

// A module is evaluated when something of it is first used, so that the start pays for what Home shows.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** What is bundled in place of a package's usual entry. */
const ENTRIES = {
  // Its usual form asks for the whole of graphql, and needs the parser alone.
  "graphql-tag": "graphql-tag/lib/index.js",
};
/** The browser starts sooner with these. */
const WEB_ENTRIES = {
  ...ENTRIES,
  // One module in place of fifty.
  axios: "axios/dist/esm/axios.js",
  // Its compiled form asks for the whole of react-native-web.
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
