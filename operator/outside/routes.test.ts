import { beforeEach, expect, test } from "vitest";
import { createRouter } from "../http/router";
import { createWorld, type LocalWorld } from "../localWorld";
import { outsideRoutes } from "./routes";

const route = createRouter(outsideRoutes);
let world: LocalWorld;

beforeEach(() => {
  world = createWorld();
});

async function ask(method: string, path: string, content?: unknown): Promise<Response> {
  const body = content instanceof URLSearchParams ? content.toString() : JSON.stringify(content);
  const response = await route(new Request(`http://localhost${path}`, { method, body }), world);
  if (!response) throw new Error(`Nothing answers ${path}`);
  return response;
}

/** What a service's page tells the app as it closes. */
async function resultOf(page: Response) {
  const [, text = "null"] = /^const text = (.*);$/m.exec(await page.text()) ?? [];
  return JSON.parse(JSON.parse(text));
}

test("a tapped push starts the app that it was sent to, once", async () => {
  await ask("POST", "/operator/push", {
    arrival: "tap",
    device: "hers",
    message: { data: { deeplink: "vesk://faq" } },
  });
  await ask("POST", "/operator/push", { arrival: "background", message: { data: {} } });

  const launch = async (device: string) => (await ask("POST", `/outside/launching-push?device=${device}`)).json();
  expect(await launch("his")).toBeNull();
  expect(await launch("hers")).toMatchObject({ data: { deeplink: "vesk://faq" } });
  expect(await launch("hers")).toBeNull();
});

test("a document is read as it was last written, and is missing once deleted", async () => {
  const path = "/outside/documents/remote_config/dev/installmentData/data";
  const production = path.replace("dev", "prod");
  const first = await (await ask("GET", path)).json();

  await ask("PUT", path, { only: "this" });
  expect(await (await ask("GET", path)).json()).toEqual({ only: "this" });
  expect(await (await ask("GET", production)).json()).toEqual(first);

  await ask("DELETE", path);
  expect((await ask("GET", path)).status).toBe(404);
});

test.each([
  { outcome: "paid", imp_success: "true", status: 200 },
  { outcome: "overLimit", imp_success: "false", status: 402 },
  { outcome: "unclear", imp_success: undefined, status: 200 },
  { outcome: "cancelled", imp_success: "false", status: 402 },
])("the shop learns whether a payment that ended as $outcome was paid", async ({ outcome, imp_success, status }) => {
  const request = encodeURIComponent(JSON.stringify({ merchant_uid: "PT1", amount: 1000 }));
  const page = await ask("POST", `/outside/payment?request=${request}`, new URLSearchParams({ outcome }));
  const { imp_uid, ...result } = await resultOf(page);

  expect(result.imp_success).toBe(imp_success);
  expect((await ask("POST", "/pd/iamport/payments/check", { imp_uid })).status).toBe(status);
  expect(world.outside.payments.get(imp_uid)).toMatchObject({ merchantUid: "PT1", amount: 1000 });
});

test("a provider's token names its person to that provider's check alone", async () => {
  const userId = world.preparedPeople[0]?.userId ?? "";
  const page = await ask("POST", "/outside/sign-in/naver", new URLSearchParams({ userId }));
  const { accessToken } = await resultOf(page);

  expect(world.outside.signIns.check("naver", accessToken)).toMatchObject({ userId });
  expect(world.outside.signIns.check("kakao", accessToken)).toBeUndefined();
});

test("text of the app cannot become a part of a service's page", async () => {
  const name = `</script><img src=x onerror="steal()">`;
  const request = encodeURIComponent(JSON.stringify({ merchant_uid: name, name, amount: 1 }));
  const shown = await (await ask("GET", `/outside/payment?request=${request}`)).text();
  const closing = await (await ask("POST", `/outside/payment?request=${request}`, new URLSearchParams())).text();
  expect(shown).not.toContain("<img");
  expect(closing).not.toContain("</script><img");
});
