// @vitest-environment jsdom

import { AxiosHeaders } from "axios";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { showHook } from "@/platform/showHook.fixture";
import { Holders } from "@/state/holders.fixture";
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
