// @vitest-environment jsdom

import { AxiosError, AxiosHeaders } from "axios";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { renderHook } from "@/platform/renderHook.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { StateProviders } from "@/state/providers.fixture";
import { gatewayRoutes } from "../../../../operator/gateway/batch";
import { createRouter } from "../../../../operator/http/router";
import { createWorld } from "../../../../operator/localWorld";
import { BUYER_ID } from "../../../../operator/world/seed/people";
import { useCouponCode } from "./useCouponCode";

test.each([
  ["THANKYOU", { results: [{ userDownloadUserCouponByCouponCode: {} }] }, undefined],
  ["PACKWELCOME", { results: [{ userDownloadUserCouponsByPackageCode: {} }] }, undefined],
  ["THANKYOU", {}, "invaild coupon code"],
  ["PACKWELCOME", { errors: [{ request: "x" }] }, "invaild coupon code"],
])("registers %s only if the response %j contains a result", async (code, data, codeError) => {
  vi.spyOn(api, "post").mockResolvedValue({ data });
  const onRegistered = vi.fn();
  const shown = renderHook(() => useCouponCode(code, onRegistered), StateProviders);

  await act(async () => shown.at(-1)?.submit());

  expect(shown.at(-1)).toMatchObject({ codeError, codeText: codeError ? code : "" });
  expect(onRegistered).toHaveBeenCalledTimes(codeError ? 0 : 1);
});

test("shows a refusal only for the code that was refused", async () => {
  let answer = (_reply: object) => {};
  vi.spyOn(api, "post").mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const shown = renderHook(() => useCouponCode("FIRST", vi.fn()), StateProviders);
  const errorAfter = async (typed: string) => {
    act(() => shown.at(-1)?.change(typed));
    return shown.at(-1)?.codeError;
  };

  await act(async () => void shown.at(-1)?.submit());
  await errorAfter("SECOND");
  const data = { errors: [{ error: { messageLines: ["없는 코드입니다."] } }] };
  await act(async () => answer({ data, config: { headers: new AxiosHeaders() } }));
  expect(shown.at(-1)).toMatchObject({ codeText: "SECOND", codeError: undefined });
  expect(await errorAfter("FIRST")).toBe("없는 코드입니다.");
});

/** Starts a shop that loses some responses. The count starts with the first registration. */
function loseResponses(isLost: (count: number) => boolean) {
  const world = createWorld();
  const route = createRouter(gatewayRoutes);
  VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.createToken(BUYER_ID));
  let count = 0;
  api.defaults.adapter = async (config) => {
    const headers = { authorization: String(config.headers.authorization) };
    const request = new Request(`${world.origin}/gateway/GatewayBatch`, { method: "POST", headers, body: config.data });
    const data = await (await route(request, world))?.json();
    if (count > 0 || config.data.includes("CouponCode")) count += 1;
    if (isLost(count)) throw new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);
    return { data, status: 200, statusText: "OK", headers: {}, config };
  };
}

test.each([
  ["one response is lost", (count: number) => count === 1, 1],
  ["all responses are lost until the next attempt", (count: number) => count > 0 && count <= 8, 2],
])("does not refuse a code that a lost request has already registered: %s", async (_, isLost, attempts) => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
  loseResponses(isLost);
  const onRegistered = vi.fn();
  const shown = renderHook(() => useCouponCode("THANKYOU", onRegistered), StateProviders);
  for (let attempt = 1; attempt <= attempts; attempt++) {
    expect(onRegistered).not.toHaveBeenCalled();
    await act(async () => {
      const answer = shown.at(-1)?.submit();
      await vi.runAllTimersAsync();
      await answer;
    });
  }
  vi.useRealTimers();
  expect(onRegistered).toHaveBeenCalledOnce();
});

test("does not take the coupon of one code as proof for another code whose response was lost", async () => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
  loseResponses((count) => count > 0 && count <= 8);
  const onRegistered = vi.fn();
  const shown = renderHook(() => useCouponCode("", onRegistered), StateProviders);
  for (const code of ["THANKYUO", "THANKYOU", "THANKYUO"]) {
    act(() => shown.at(-1)?.change(code));
    await act(async () => {
      const answer = shown.at(-1)?.submit();
      await vi.runAllTimersAsync();
      await answer;
    });
  }
  vi.useRealTimers();
  expect(onRegistered).toHaveBeenCalledOnce();
  expect(shown.at(-1)?.codeError).toBeTruthy();
});

test("lets the user send a code again after the session has expired", async () => {
  const errors = [{ error: { code: "INVALID_ACCESS_TOKEN", messageLines: ["다시 로그인해주세요."] } }];
  vi.spyOn(api, "post").mockResolvedValue({ data: { errors }, config: { headers: new AxiosHeaders() } });
  const shown = renderHook(() => useCouponCode("THANKYOU", vi.fn()), StateProviders);
  await act(async () => shown.at(-1)?.submit());
  expect(shown.at(-1)).toMatchObject({ canSubmit: true, codeText: "THANKYOU" });
});
