import { afterEach, expect, test, vi } from "vitest";

afterEach(() => vi.unstubAllEnvs());

function loadConfig(settings: Record<string, string>) {
  vi.resetModules();
  for (const [name, value] of Object.entries({ APP_ENVIRONMENT: "production", ...settings })) vi.stubEnv(name, value);
  return import("../app.config");
}

test("a production build without required settings fails and lists them", async () => {
  await expect(loadConfig({ PD_URL: "https://pd.example" })).rejects.toThrow(/: PS_URL, .*GATEWAY_URL, .*STORAGE_KEY$/);
  await expect(loadConfig({ OPERATOR_URL: "https://shop.example" })).rejects.toThrow(/: STORAGE_KEY$/);
  await expect(loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key" })).resolves.toBeDefined();
});

test("a production build with http servers fails and lists them", async () => {
  const httpServers = { MEDIA_URL: "http://media.example", CAFE_API_URL: "http://cafe.example" };
  await expect(
    loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key", ...httpServers }),
  ).rejects.toThrow("not by http://media.example/, http://cafe.example/");
});

test("a storage key of more than 32 bytes fails the build", async () => {
  const withKey = (STORAGE_KEY: string) => loadConfig({ OPERATOR_URL: "https://shop.example", STORAGE_KEY });
  await expect(withKey("열".repeat(11))).rejects.toThrow("at most 32 bytes");
  await expect(withKey("k".repeat(32))).resolves.toBeDefined();
});
