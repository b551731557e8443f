import { once } from "node:events";
import { createServer, request } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, test } from "vitest";
import { createWorld } from "./localWorld";
import { createOperator } from "./operator";

const APP = "http://localhost:8081";
const server = createServer(
  { keepAliveTimeout: 0 },
  createOperator(createWorld("http://localhost"), { appOrigins: [APP] }),
);
const port = () => (server.address() as AddressInfo).port;
const startPage = (headers = {}) => fetch(`http://127.0.0.1:${port()}/operator`, { headers });

beforeAll(() => once(server.listen(0, "127.0.0.1"), "listening").then(() => undefined));
afterAll(() => void server.close());

test.each([
  [APP, APP],
  ["http://localhost:8082", null],
  ["https://elsewhere.example", null],
])("allows pages of %s to read answers: %s", async (origin, allowed) => {
  expect((await startPage({ origin })).headers.get("access-control-allow-origin")).toBe(allowed);
});

test.each([
  ["GET", "//"],
  ["GET", "/%"],
  ["TRACE", "/"],
  ["OPTIONS", "*"],
])("keeps running after %s %s", async (method, path) => {
  await new Promise((ended) =>
    request({ host: "127.0.0.1", port: port(), method, path }, ended).on("error", ended).end(),
  );
  expect((await startPage()).status).toBe(200);
});

test("redirects its root to the app's own server", async () => {
  const answer = await fetch(`http://127.0.0.1:${port()}/`, { redirect: "manual" });
  expect(answer.headers.get("location")).toBe(APP);
});

test("every web page linked in the app's footer exists", async () => {
  const read = async (path: string) => (await fetch(`http://127.0.0.1:${port()}${path}`)).text();
  const switches = await read("/outside/documents/remote_config/dev/serviceControllerData/data");
  const paths = switches.match(/\/landing\/[\w-]+/g) ?? [];
  expect(paths.length).toBeGreaterThan(0);
  for (const path of paths) expect(await read(`/web${path}`), path).not.toContain("찾을 수 없습니다");
});

test("the app receives the partner promotion for new installs", async () => {
  const { body } = await (await fetch(`http://127.0.0.1:${port()}/functions/appServerlessData`)).json();
  expect(JSON.parse(body).showExternalNoticeModal.dev.WELCOME2024).toMatchObject({ promotionCode: "WELCOME2024" });
});
