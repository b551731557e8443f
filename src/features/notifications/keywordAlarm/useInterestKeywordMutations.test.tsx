// @vitest-environment jsdom
import { QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { showHook } from "@/platform/showHook.fixture";
import { queryClient } from "@/state/serverLists/queryClient";
import { useClearInterestKeywordsMutation, useUnregisterInterestKeywordMutation } from "./useInterestKeywordMutations";

function Providers({ children }: PropsWithChildren) {
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}

test("no keyword counts as removed while the reply holds neither answer nor error", async () => {
  vi.spyOn(api, "post").mockResolvedValue({ data: {} });
  const [removal] = showHook(
    () => ({ one: useUnregisterInterestKeywordMutation(), all: useClearInterestKeywordsMutation() }),
    Providers,
  );

  await act(async () => {
    await expect(removal?.one.mutateAsync({ id: "KA1" })).rejects.toThrow("did not answer");
    await expect(removal?.all.mutateAsync(undefined)).rejects.toThrow("did not answer");
  });
});
