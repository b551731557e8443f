import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test } from "vitest";
import { isWordedForUser, readServerError } from "./serverError";

const alert = { title: "결제 불가", alert: "이미 판매된 상품입니다.", code: "SOLD" };
const alertRead = { title: "결제 불가", message: "이미 판매된 상품입니다.", code: "SOLD" };
const silence = { title: "", message: "" };

/** The types know texts only; records arrive all the same. */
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
])("knows whether %s is worded for users", (_form, error, isWorded) => {
  expect(isWordedForUser(error)).toBe(isWorded);
});

test.each([
  ["a text", graphqlFailure("No auth token"), { title: "", message: "No auth token" }],
  ["a record", graphqlFailure(alert), alertRead],
  ["a record as text", graphqlFailure(JSON.stringify(alert)), alertRead],
  ["a record without a title", graphqlFailure({ alert: "안됩니다." }), { title: "", message: "안됩니다." }],
  ["a text that only begins like a record", graphqlFailure("{안됩니다}"), { title: "", message: "{안됩니다}" }],
  [
    "a refusal of the gateway",
    { code: 9000, titleLines: ["안내"], messageLines: ["첫 줄", "둘째 줄"], extras: [] },
    { title: "안내", message: "첫 줄\n둘째 줄", code: 9000 },
  ],
  ["no network", new TypeError("Network request failed"), silence],
  ["an empty list of errors", { errors: [] }, silence],
  ["nothing", undefined, silence],
  ["null", null, silence],
])("reads %s", (_form, error, read) => {
  expect(readServerError(error)).toEqual(read);
});
