import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test } from "vitest";
import { readServerError } from "./serverError";

const alert = { title: "결제 불가", alert: "이미 판매된 상품입니다.", code: "SOLD" };
const alertRead = { title: "결제 불가", message: "이미 판매된 상품입니다.", code: "SOLD" };
const silence = { title: "", message: "" };

/** The types know texts only; records arrive all the same. */
const graphqlFailure = (message: unknown) =>
  new CombinedGraphQLErrors(JSON.parse(JSON.stringify({ errors: [{ message }] })));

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
