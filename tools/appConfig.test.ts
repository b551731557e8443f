import { afterEach, expect, test, vi } from "vitest";

afterEach(() => vi.unstubAllEnvs());

function configure(settings: Record<string, string>) {
  vi.resetModules();
  for (const [name, value] of Object.entries({ APP_ENVIRONMENT: "production", ...settings })) vi.stubEnv(name, value);
  return import("../app.config");
}

test("a production build names the settings that it lacks", async () => {
  await expect(configure({ PD_URL: "https://pd.example" })).rejects.toThrow(/: PS_URL, .*GATEWAY_URL, .*STORAGE_KEY$/);
  await expect(configure({ OPERATOR_URL: "https://shop.example" })).rejects.toThrow(/: STORAGE_KEY$/);
  await expect(configure({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key" })).resolves.toBeDefined();
});

test("a production build reaches its servers by https only", async () => {
  const open = { MEDIA_URL: "http://media.example", CAFE_API_URL: "http://cafe.example" };
  await expect(configure({ OPERATOR_URL: "https://shop.example", STORAGE_KEY: "key", ...open })).rejects.toThrow(
    "not by http://media.example/, http://cafe.example/",
  );
});

test("a key that the phones' store would refuse stops the build", async () => {
  const withKey = (STORAGE_KEY: string) => configure({ OPERATOR_URL: "https://shop.example", STORAGE_KEY });
  await expect(withKey("열".repeat(11))).rejects.toThrow("at most 32 bytes");
  await expect(withKey("k".repeat(32))).resolves.toBeDefined();
});
