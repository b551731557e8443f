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
])("a page of %s may read its answers: %s", async (origin, allowed) => {
  expect((await startPage({ origin })).headers.get("access-control-allow-origin")).toBe(allowed);
});

test.each([
  ["GET", "//"],
  ["GET", "/%"],
  ["TRACE", "/"],
  ["OPTIONS", "*"],
])("%s %s comes to an end, and the operator goes on", async (method, path) => {
  await new Promise((ended) =>
    request({ host: "127.0.0.1", port: port(), method, path }, ended).on("error", ended).end(),
  );
  expect((await startPage()).status).toBe(200);
});

test("its own address leads to the app that is served elsewhere", async () => {
  const answer = await fetch(`http://127.0.0.1:${port()}/`, { redirect: "manual" });
  expect(answer.headers.get("location")).toBe(APP);
});

test("every link of the footer that names a page of the store finds one", async () => {
  const read = async (path: string) => (await fetch(`http://127.0.0.1:${port()}${path}`)).text();
  const switches = await read("/outside/documents/remote_config/dev/serviceControllerData/data");
  const paths = switches.match(/\/landing\/[\w-]+/g) ?? [];
  expect(paths.length).toBeGreaterThan(0);
  for (const path of paths) expect(await read(`/web${path}`), path).not.toContain("찾을 수 없습니다");
});

test("a newly installed app is offered the partner's code that the shop accepts", async () => {
  const { body } = await (await fetch(`http://127.0.0.1:${port()}/functions/appServerlessData`)).json();
  expect(JSON.parse(body).showExternalNoticeModal.dev.WELCOME2024).toMatchObject({ promotionCode: "WELCOME2024" });
});
