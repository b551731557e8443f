// @vitest-environment jsdom
import { createServer, type IncomingHttpHeaders } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { eventually } from "@/platform/eventually.fixture";
import { variablesHeader } from "./graphqlVariables";
import { type RecordedResource, recordResources, VARIABLES } from "./resourceRecorder";
import type { ObservedRequest } from "./types";

let receivedHeaders: IncomingHttpHeaders[] = [];
let recorded: RecordedResource[] = [];

const server = createServer({ keepAliveTimeout: 0 }, (request, response) => {
  if (request.method !== "OPTIONS") receivedHeaders.push(request.headers);
  response.writeHead(200, { "access-control-allow-origin": "*", "access-control-allow-headers": "*" }).end("{}");
});
const address = () => `http://localhost:${(server.address() as AddressInfo).port}/graphql?key=private`;

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  recordResources((resource) => recorded.push(resource));
});
afterAll(() => void server.close());
beforeEach(() => {
  receivedHeaders = [];
  recorded = [];
});

const monitoringHeaders = {
  [VARIABLES]: variablesHeader({
    keyword: "샤넬",
    input: { idToken: "private", size: [1, 2] },
    accessToken: "private",
  }),
};

function sendXhr(): Promise<void> {
  return new Promise((resolve) => {
    const request: ObservedRequest = new XMLHttpRequest();
    request.open("POST", address());
    for (const [name, value] of Object.entries(monitoringHeaders)) request.setRequestHeader(name, value);
    request.setRequestHeader("x-own", "kept");
    request.onloadend = () => {
      // Response hooks also run after the request has ended.
      void Promise.resolve().then(() => {
        request.requestStringifyData = "{}";
        resolve();
      });
    };
    request.send();
  });
}

const senders = {
  fetch: () => fetch(address(), { method: "POST", headers: { ...monitoringHeaders, "x-own": "kept" } }),
  XMLHttpRequest: sendXhr,
};

test.each(Object.entries(senders))(
  "%s: the monitoring headers are not sent, and the report contains no secrets",
  async (_, send) => {
    await send();
    await eventually(() => expect(recorded).toHaveLength(1));

    expect(receivedHeaders).toHaveLength(1);
    expect(receivedHeaders[0]).toMatchObject({ "x-own": "kept" });
    expect(receivedHeaders[0]).not.toHaveProperty(VARIABLES);
    expect(recorded[0]?.event.graphqlVariables).toBe('{"keyword":"샤넬","input":{"size":[1,2]}}');
    expect(JSON.stringify(recorded)).not.toContain("private");
  },
);

test("the mapper receives the data that a response hook has set on the request", async () => {
  await sendXhr();
  await eventually(() => expect(recorded).toHaveLength(1));
  expect(recorded[0]?.event.request?.requestStringifyData).toBe("{}");
});
