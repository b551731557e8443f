import { beforeEach, expect, test } from "vitest";
import { createRouter } from "../http/router";
import { createWorld, type LocalWorld } from "../localWorld";
import { outsideRoutes } from "./routes";

const route = createRouter(outsideRoutes);
let world: LocalWorld;

beforeEach(() => {
  world = createWorld();
});

async function send(method: string, path: string, content?: unknown): Promise<Response> {
  const body = content instanceof URLSearchParams ? content.toString() : JSON.stringify(content);
  const response = await route(new Request(`http://localhost${path}`, { method, body }), world);
  if (!response) throw new Error(`No route for ${path}`);
  return response;
}

/** The result that a service's page sends to the app when it closes. */
async function resultOf(page: Response) {
  const [, text = "null"] = /^const text = (.*);$/m.exec(await page.text()) ?? [];
  return JSON.parse(JSON.parse(text));
}

test("a tapped push starts the app once, and only on its own device", async () => {
  await send("POST", "/operator/push", {
    arrival: "tap",
    device: "tapped",
    message: { data: { deeplink: "vesk://faq" } },
  });
  await send("POST", "/operator/push", { arrival: "background", message: { data: {} } });

  const launch = async (device: string) => (await send("POST", `/outside/launching-push?device=${device}`)).json();
  expect(await launch("other")).toBeNull();
  expect(await launch("tapped")).toMatchObject({ data: { deeplink: "vesk://faq" } });
  expect(await launch("tapped")).toBeNull();
});

test("a document can be changed and deleted", async () => {
  const path = "/outside/documents/remote_config/dev/installmentData/data";
  const production = path.replace("dev", "prod");
  const first = await (await send("GET", path)).json();

  await send("PUT", path, { only: "this" });
  expect(await (await send("GET", path)).json()).toEqual({ only: "this" });
  expect(await (await send("GET", production)).json()).toEqual(first);

  await send("DELETE", path);
  expect((await send("GET", path)).status).toBe(404);
});

test.each([
  { outcome: "paid", imp_success: "true", status: 200 },
  { outcome: "overLimit", imp_success: "false", status: 402 },
  { outcome: "unclear", imp_success: undefined, status: 200 },
  { outcome: "cancelled", imp_success: "false", status: 402 },
])("the shop can check a payment with the outcome '$outcome'", async ({ outcome, imp_success, status }) => {
  const request = encodeURIComponent(JSON.stringify({ merchant_uid: "PT1", amount: 1000 }));
  const page = await send("POST", `/outside/payment?request=${request}`, new URLSearchParams({ outcome }));
  const { imp_uid, ...result } = await resultOf(page);

  expect(result.imp_success).toBe(imp_success);
  expect((await send("POST", "/pd/iamport/payments/check", { imp_uid })).status).toBe(status);
  expect(world.outside.payments.get(imp_uid)).toMatchObject({ merchantUid: "PT1", amount: 1000 });
});

test("a sign-in token is valid only for its own provider", async () => {
  const userId = world.preparedPeople[0]?.userId ?? "";
  const page = await send("POST", "/outside/sign-in/naver", new URLSearchParams({ userId }));
  const { accessToken } = await resultOf(page);

  expect(world.outside.signIns.check("naver", accessToken)).toMatchObject({ userId });
  expect(world.outside.signIns.check("kakao", accessToken)).toBeUndefined();
});

test("pages escape the text that the app sends", async () => {
  const name = `</script><img src=x onerror="steal()">`;
  const request = encodeURIComponent(JSON.stringify({ merchant_uid: name, name, amount: 1 }));
  const shown = await (await send("GET", `/outside/payment?request=${request}`)).text();
  const closing = await (await send("POST", `/outside/payment?request=${request}`, new URLSearchParams())).text();
  expect(shown).not.toContain("<img");
  expect(closing).not.toContain("</script><img");
});
