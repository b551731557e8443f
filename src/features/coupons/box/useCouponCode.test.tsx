// @vitest-environment jsdom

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
