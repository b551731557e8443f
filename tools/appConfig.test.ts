/*
 * Checks how the build configuration reacts to its environment settings. The tests go through
 * `loadConfig`, which stubs the variables and evaluates the configuration module anew, so a
 * rejected import stands for a failed build and a resolved one for a usable configuration. One
 * test also passes an accepted configuration to the app's modules and inspects the addresses they
 * produce.
 */
import { afterEach, expect, test, vi } from "vitest";

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

function loadConfig(settings: Record<string, string>) {
  // Tests load several configurations each. Without the reset, a later import would return the
  // module already evaluated, and without the unstubbing, earlier settings would carry over.
  vi.resetModules();
  vi.unstubAllEnvs();
  for (const [name, value] of Object.entries({ APP_ENVIRONMENT: "production", ...settings })) vi.stubEnv(name, value);
  return import("../app.config");
}

test("a production build without required settings fails and lists them", async () => {
  await expect(loadConfig({ PD_URL: "https://pd.example" })).rejects.toThrow(/: PS_URL, .*GATEWAY_URL, .*STORAGE_KEY$/);
  await expect(loadConfig({ OPERATOR_URL: "https://shop.example" })).rejects.toThrow(/: STORAGE_KEY$/);
  await expect(loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key" })).resolves.toBeDefined();
});

test("without the operator, every address that would lead to it is required", async () => {
  const error: Error = await loadConfig({ STORAGE_KEY: "key" }).then(
    () => expect.unreachable(),
    (reason) => reason,
  );
  // The greedy pattern cuts up to the last colon and space, so "…: A, B" becomes ["A", "B"].
  const missing = error.message.replace(/.*: /, "").split(", ");
  // The trailing slash is needed for the check for double slashes below.
  const settings = Object.fromEntries(missing.map((name) => [name, "https://shop.example/"]));
  const { default: config } = await loadConfig({ STORAGE_KEY: "key", ...settings });

  vi.stubGlobal("location", { origin: "http://operator" });
  // `doMock` is not hoisted, so it can use `config`, but it affects only later imports.
  vi.doMock("expo-constants", () => ({ default: { expoConfig: config } }));
  const addresses = await Promise.all([
    import("@/config/appConfig"),
    import("@/navigation/links/webPages"),
    import("@/features/cafe/cafeSettings"),
  ]);
  // The pattern skips https, so exactly one address may fall back to the page's origin.
  expect(JSON.stringify(addresses).match(/http:[^"]*/g)).toEqual(["http://operator"]);
  // Servers refuse paths that begin with two slashes.
  expect(JSON.stringify(addresses)).not.toContain("shop.example//");
});

test("a production build with http servers fails and lists them", async () => {
  const httpServers = { PARTNER_SITE_URL: "http://partners.example", CAFE_API_URL: "http://cafe.example" };
  await expect(
    loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key", ...httpServers }),
  ).rejects.toThrow("not by http://partners.example/, http://cafe.example/");
});

test("a storage key of more than 32 bytes fails the build", async () => {
  const withKey = (STORAGE_KEY: string) => loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY });
  // "열" takes three bytes in UTF-8, so 11 characters make 33 bytes.
  await expect(withKey("열".repeat(11))).rejects.toThrow("at most 32 bytes");
  await expect(withKey("k".repeat(32))).resolves.toBeDefined();
});

test.each([
  ["WEB_URL", "shop.example"],
  ["PARTNER_SITE_URL", "localhost:4000"],
  ["DEEPLINK_ROOT", "https:links.example"],
  ["APP_ENVIRONMENT", "prod"],
  ["BUILD_NUMBER", "1.2"],
  ["BUILD_NUMBER", "0"],
  ["BUILD_NUMBER", "202612281530"],
])("the error about an unusable value names its setting: %s=%s", async (name, value) => {
  await expect(loadConfig({ APP_ENVIRONMENT: "development", [name]: value })).rejects.toThrow(
    new RegExp(`^${name} must be .*"${value}"`),
  );
});

test("an empty setting counts as missing", async () => {
  const settings = { APP_ENVIRONMENT: "", FIREBASE_API_KEY: "", ANDROID_PACKAGE: "", BUILD_NUMBER: "" };
  // Loaded one after the other, because both calls change the same environment and module
  // registry.
  const [{ default: empty }, { default: missing }] = [
    await loadConfig(settings),
    await loadConfig({ APP_ENVIRONMENT: "development" }),
  ];
  expect(empty).toEqual(missing);
});
