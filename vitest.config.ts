import { fileURLToPath } from "node:url";
import { defineConfig, type Plugin } from "vitest/config";
import appConfig from "./app.config";

/** What the app's own bundler does to Expo's packages, so that they load here as they do in the browser. */
const expoPackages: Plugin = {
  name: "expo-packages",
  transform(code, id) {
    if (id.includes("/expo-constants/")) {
      return { code: code.replaceAll("process.env.APP_MANIFEST", `(${JSON.stringify(appConfig)})`), map: null };
    }
    // These two folders only set up the bundler's own runtime.
    if (/\/expo\/src\/(winter|async-require)\//.test(id)) return { code: "export {};", map: null };
    return undefined;
  },
};

// Far from Korea, so that a test shows where the app takes the machine's time for Korean time.
process.env.TZ = "America/New_York";

export default defineConfig({
  plugins: [expoPackages],
  define: { __DEV__: "false" },
  oxc: { jsx: { runtime: "automatic" } },
  resolve: {
    alias: [
      { find: /^@\//, replacement: fileURLToPath(new URL("./src/", import.meta.url)) },
      // In its compiled form, which Node loads by itself: that halves the start of most test files.
      { find: /^react-native$/, replacement: "react-native-web/dist/cjs/index.js" },
      // As the phones get it. Its form for Node brings modules that such a context cannot load.
      {
        find: /^axios$/,
        replacement: fileURLToPath(new URL("./node_modules/axios/dist/esm/axios.js", import.meta.url)),
      },
      // Not compiled, for its compiled form asks Node for react-native, past the line above.
      { find: /^@shopify\/flash-list$/, replacement: "@shopify/flash-list/src/index.ts" },
    ],
    mainFields: ["module", "main"],
    extensions: [".web.tsx", ".web.ts", ".web.mjs", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".jsx", ".json"],
  },
  test: {
    environment: "node",
    // Each file gets a fresh context instead of a fresh thread, so that jsdom loads once a worker: a third of the work.
    pool: "vmThreads",
    vmMemoryLimit: "1GB",
    // Only a failure waits this long. On a crowded machine a test that asks the shop four things has taken 15 s.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    setupFiles: "tools/testSetup.ts",
    include: ["{src,operator,tools}/**/*.test.{ts,tsx}"],
    env: { EXPO_OS: "web" },
    server: { deps: { inline: [/react-native(?!-web)/, /[/@]expo/, /@react-navigation/, /@shopify/, /@gorhom/] } },
  },
});
