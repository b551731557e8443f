import { expect, test } from "vitest";
import { mapResourceEvent } from "@/app/resourceEventMapper";
import type { ObservedRequest } from "@/platform/monitoring/types";

function mapToContext(event: { graphqlVariables?: string; entry?: object; reply?: string }) {
  const request = { requestStringifyData: event.entry && JSON.stringify(event.entry), responseText: event.reply };
  const resource = { statusCode: 200, kind: "xhr", context: {} };
  return mapResourceEvent({
    ...resource,
    graphqlVariables: event.graphqlVariables,
    request: request as ObservedRequest,
  }).context;
}

test("a gateway call is reported with its operation and its first result", () => {
  const entry = { buyingGetItem: { id: "IT1" } };
  expect(mapToContext({ entry, reply: '{"results":[{"buyingGetItem":{"id":"IT1"}}]}' })).toEqual({
    api_response_parse: [{ buyingGetItem: { id: "IT1" } }],
    request_param_stringify: JSON.stringify(entry),
    requset_param_json: entry,
    request_param_path: "buyingGetItem",
  });
});

test.each([
  ["a sign-in's variables", { graphqlVariables: '{"signIn":{"accessToken":"SECRET","provider":"NAVER"}}' }],
  [
    "an upload address",
    {
      entry: { uploaderCreatePreSignedUrl: {} },
      reply: '{"results":[{"uploaderCreatePreSignedUrl":{"preSignedUrl":"SECRET"}}]}',
    },
  ],
  ["a picture's message", { entry: { chattingSendChat: { chat: { chatType: 1, content: "SECRET" } } }, reply: "{}" }],
])("%s is reported without credentials", (_, event) => {
  const context = mapToContext(event);
  expect(context.request_param_path).not.toBe("");
  expect(JSON.stringify(context)).not.toContain("SECRET");
});

test("a response that is not JSON adds nothing to the report", () => {
  expect(mapToContext({ reply: "<svg>" })).toEqual({});
});
