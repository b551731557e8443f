// @vitest-environment jsdom

import { AxiosError, AxiosHeaders } from "axios";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { showHook } from "@/platform/showHook.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { Holders } from "@/state/holders.fixture";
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
])("%s answered with %j is registered only if the reply says so", async (code, data, codeError) => {
  vi.spyOn(api, "post").mockResolvedValue({ data });
  const onRegistered = vi.fn();
  const shown = showHook(() => useCouponCode(code, onRegistered), Holders);

  await act(async () => shown.at(-1)?.submit());

  expect(shown.at(-1)).toMatchObject({ codeError, codeText: codeError ? code : "" });
  expect(onRegistered).toHaveBeenCalledTimes(codeError ? 0 : 1);
});

test("a refused code is told under that code alone", async () => {
  let answer = (_reply: object) => {};
  vi.spyOn(api, "post").mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const shown = showHook(() => useCouponCode("FIRST", vi.fn()), Holders);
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

/** A shop that loses some of its answers, counted from the first registration on. */
function loseAnswers(isLost: (count: number) => boolean) {
  const world = createWorld();
  const route = createRouter(gatewayRoutes);
  VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.open(BUYER_ID));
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
  ["one answer is lost", (count: number) => count === 1, 1],
  ["nothing is heard until the next attempt", (count: number) => count > 0 && count <= 8, 2],
])("a registered code is not refused as registered already: %s", async (_, isLost, attempts) => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
  loseAnswers(isLost);
  const onRegistered = vi.fn();
  const shown = showHook(() => useCouponCode("THANKYOU", onRegistered), Holders);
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

test("the coupon of one code does not prove that another, which got no answer before, was accepted", async () => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
  loseAnswers((count) => count > 0 && count <= 8);
  const onRegistered = vi.fn();
  const shown = showHook(() => useCouponCode("", onRegistered), Holders);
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

test("a code that only lacked a session can be sent again", async () => {
  const errors = [{ error: { code: "INVALID_ACCESS_TOKEN", messageLines: ["다시 로그인해주세요."] } }];
  vi.spyOn(api, "post").mockResolvedValue({ data: { errors }, config: { headers: new AxiosHeaders() } });
  const shown = showHook(() => useCouponCode("THANKYOU", vi.fn()), Holders);
  await act(async () => shown.at(-1)?.submit());
  expect(shown.at(-1)).toMatchObject({ canSubmit: true, codeText: "THANKYOU" });
});
