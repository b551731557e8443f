import { CombinedGraphQLErrors, ServerError } from "@apollo/client";
import { beforeEach, expect, test, vi } from "vitest";
import type { ErrorReport } from "@/platform/monitoring/types";
import { sendAccessTokenError, sendError, sendErrorExceptApollo, trackErrorBase } from "./errorReports";
import { EnumResolverName } from "./resolverNames";

const { config, reports } = vi.hoisted(() => ({ config: { IS_DEVELOPMENT: false }, reports: [] as ErrorReport[] }));
vi.mock("@/config/appConfig", () => ({ appConfig: config }));
vi.mock("@/platform/monitoring", () => ({ reportError: async (report: ErrorReport) => void reports.push(report) }));

beforeEach(() => {
  reports.length = 0;
  config.IS_DEVELOPMENT = false;
});

const refusal = () => new CombinedGraphQLErrors({ errors: [{ message: "No auth token" }] });

test("a report has the error and its context in five lines", () => {
  trackErrorBase({ error: new RangeError("too far"), message: "failed to send chat", context: { roomIdx: 7 } });
  expect(reports).toEqual([
    {
      message:
        'message: failed to send chat\n    errorName: RangeError\n    errorMessage: too far\n    context: {"roomIdx":7}\n    ',
      source: undefined,
      attributes: { roomIdx: 7, errorStack: expect.stringContaining("RangeError: too far") },
    },
  ]);
});

test("a text is reported as it is, without a name", () => {
  trackErrorBase({ error: "Image Load Error" });
  expect(reports[0]).toMatchObject({
    message: "\n    \n    \n    context: undefined\n    ",
    attributes: { errorStack: "Image Load Error" },
  });
});

test("an error that is a plain object is reported with its name and message", () => {
  trackErrorBase({ error: { name: "AxiosError", message: "Network Error" } });
  expect(reports[0]?.message).toContain("errorName: AxiosError\n    errorMessage: Network Error");
});

test("a context that JSON cannot hold does not stop the report", () => {
  const context: Record<string, unknown> = {};
  context.self = context;
  trackErrorBase({ error: "odd", context });
  expect(reports).toHaveLength(1);
});

test("an error that is reported and thrown again is reported once", () => {
  const error = refusal();
  sendError(EnumResolverName.buyerCreatePurchase, error);
  trackErrorBase({ error });
  expect(reports).toHaveLength(1);
  expect(reports[0]?.message).toContain("buyerCreatePurchase");
});

test("a failed operation is reported with its resolver name, and without tokens", () => {
  const withToken = new CombinedGraphQLErrors({ data: { accessToken: "secret" }, errors: [{ message: "refused" }] });
  sendError(EnumResolverName.sellerGetActivePurchase, withToken);
  expect(reports[0]?.message).toMatch(/^message: Resolver Name => sellerGetActivePurch\n Error Message =>\{.*refused/);
  expect(JSON.stringify(reports)).not.toContain("secret");
});

test("bank accounts are removed from the context and from a thrown object", () => {
  const account = { id: "7", bankAccountNumber: "secret" };
  trackErrorBase({ error: { account }, context: { account } });
  expect(reports[0]?.attributes).toEqual({ account: { id: "7" }, errorStack: { account: { id: "7" } } });
  expect(JSON.stringify(reports)).not.toContain("secret");
});

const reply = (bodyText: string) =>
  new ServerError("down", { bodyText, response: new Response(null, { status: 500 }) });

test.each([
  ["a refusal", refusal(), ['No auth token\n::graphQLErrors::\n[{"message":"No auth token"}]']],
  ["a reply with errors", reply('{"errors":[{"message":"a"}]}'), ['down\n::networkError::\n{"message":"a"}']],
  ["a reply that cannot be read", reply("<html>"), ["SyntaxError", "Error Message =>down\n    errorName"]],
  ["no reply", new TypeError("Failed to fetch"), ["SyntaxError", "Error Message =>Failed to fetch\n    errorName"]],
])("a failed fetch of the signed-in user reports %s", (_failure, error, parts) => {
  sendAccessTokenError(error);
  expect(reports.map(({ message }) => message)).toEqual(parts.map((part) => expect.stringContaining(part)));
});

test("a development build reports only through trackErrorBase", () => {
  config.IS_DEVELOPMENT = true;
  sendError(EnumResolverName.userGetUser, refusal());
  sendAccessTokenError(refusal());
  sendErrorExceptApollo(refusal());
  expect(reports).toHaveLength(0);
  trackErrorBase({ error: refusal() });
  expect(reports).toHaveLength(1);
});
