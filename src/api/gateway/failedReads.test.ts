// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { onRecovery } from "@/api/recovery";
import { api, onGetApiData } from "./client";

const read = { userCouponIsNew: {} };
const error = (code?: string) => ({ errors: [{ error: { code, messageLines: ["no"] } }] });

/** Whether failed reads are loaded again after these entries were answered with status 200 and this body. */
test.each<[string, boolean, object[], object]>([
  ["an error without a code", true, [read], error()],
  ["an error of the server", true, [read], error("UNKNOWN")],
  ["neither a result nor an error", true, [read], {}],
  ["an empty result", true, [read], { results: [{}] }],
  ["one result for two reads", true, [read, read], { results: [{ userCouponIsNew: {} }] }],
  ["a result", false, [read], { results: [{ userCouponIsNew: {} }] }],
  ["a refused request", false, [read], error("BAD_REQUEST")],
  ["a refused token", false, [read], error("INVALID_ACCESS_TOKEN")],
  ["a missing sign-in", false, [read], error("AUTHORIZATION_REQUIRED")],
  ["an app that is too old", false, [read], error("UPGRADE_REQUIRED")],
  ["a failed write", false, [{ chattingSendChat: {} }], error("UNKNOWN")],
])("%s: %s", async (_, isLoadedAgain, entries, data) => {
  vi.useFakeTimers();
  api.defaults.adapter = async (config) => {
    const isPing = config.data.includes("gatewayGetInstanceTime");
    const body = isPing ? { results: [{ gatewayGetInstanceTime: {} }] } : data;
    return { data: body, status: 200, statusText: "OK", headers: {}, config };
  };
  const reload = vi.fn();
  onRecovery(reload);
  await onGetApiData(entries);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(reload).toHaveBeenCalledTimes(isLoadedAgain ? 1 : 0);
});
