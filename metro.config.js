const { createHash } = require("node:crypto");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push("woff2");

// The web bundle holds the build's settings inside a transformed module: other settings, other transforms.
// A phone's script gets them from its native part, and keeps its cache.
if (!process.argv.includes("export:embed")) {
  const { extra } = getConfig(__dirname, { skipPlugins: true }).exp;
  config.cacheVersion = createHash("sha1").update(JSON.stringify(extra)).digest("hex");
}

// A module is evaluated when something of it is first used, so that the start pays for what Home shows.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
