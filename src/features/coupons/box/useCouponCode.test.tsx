// @vitest-environment jsdom
import { QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { showHook } from "@/platform/showHook.fixture";
import { queryClient } from "@/state/serverLists/queryClient";
import { useCouponCode } from "./useCouponCode";

function Providers({ children }: PropsWithChildren) {
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}

test.each([
  ["THANKYOU", { results: [{ userDownloadUserCouponByCouponCode: {} }] }, undefined],
  ["PACKWELCOME", { results: [{ userDownloadUserCouponsByPackageCode: {} }] }, undefined],
  ["THANKYOU", {}, "invaild coupon code"],
  ["PACKWELCOME", { errors: [{ request: "x" }] }, "invaild coupon code"],
])("%s answered with %j is registered only if the reply says so", async (code, data, codeError) => {
  vi.spyOn(api, "post").mockResolvedValue({ data });
  const onRegistered = vi.fn();
  const shown = showHook(() => useCouponCode(code, onRegistered), Providers);

  await act(async () => shown.at(-1)?.submit());

  expect(shown.at(-1)).toMatchObject({ codeError, codeText: codeError ? code : "" });
  expect(onRegistered).toHaveBeenCalledTimes(codeError ? 0 : 1);
});
