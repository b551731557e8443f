import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test } from "vitest";
import { isMessageForUser, readServerError } from "./serverError";

const alert = { title: "결제 불가", alert: "이미 판매된 상품입니다.", code: "SOLD" };
const parsedAlert = { title: "결제 불가", message: "이미 판매된 상품입니다.", code: "SOLD" };
const emptyError = { title: "", message: "" };

/** Uses JSON, because the type allows only a text as message, but the services also send objects. */
const graphqlFailure = (message: unknown) =>
  new CombinedGraphQLErrors(JSON.parse(JSON.stringify({ errors: [{ message }] })));

test.each<[string, unknown, boolean]>([
  ["an expired token", graphqlFailure("jwt expired"), false],
  ["a fault of the server", graphqlFailure("Cannot read properties of undefined (reading 'id')"), false],
  [
    "a fault of the gateway",
    { code: 0, titleLines: [], messageLines: ["Cannot transition item from PUBLISHED"] },
    false,
  ],
  ["a text for users", graphqlFailure("올바른 송장번호를 입력해주세요"), true],
  ["a record for users", graphqlFailure(alert), true],
  ["lines for users", { code: 9000, titleLines: [], messageLines: ["이미 등록한 쿠폰입니다."] }, true],
  ["no network", new TypeError("Network request failed"), false],
])("isMessageForUser: %s", (_form, error, expected) => {
  expect(isMessageForUser(error)).toBe(expected);
});

test.each([
  ["a text", graphqlFailure("No auth token"), { title: "", message: "No auth token" }],
  ["a record", graphqlFailure(alert), parsedAlert],
  ["a record as text", graphqlFailure(JSON.stringify(alert)), parsedAlert],
  ["a record without a title", graphqlFailure({ alert: "안됩니다." }), { title: "", message: "안됩니다." }],
  ["a text that only begins like a record", graphqlFailure("{안됩니다}"), { title: "", message: "{안됩니다}" }],
  [
    "a refusal of the gateway",
    { code: 9000, titleLines: ["안내"], messageLines: ["첫 줄", "둘째 줄"], extras: [] },
    { title: "안내", message: "첫 줄\n둘째 줄", code: 9000 },
  ],
  ["no network", new TypeError("Network request failed"), emptyError],
  ["an empty list of errors", { errors: [] }, emptyError],
  ["nothing", undefined, emptyError],
  ["null", null, emptyError],
])("readServerError: %s", (_form, error, expected) => {
  expect(readServerError(error)).toEqual(expected);
});
