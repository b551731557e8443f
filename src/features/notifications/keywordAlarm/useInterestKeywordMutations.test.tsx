// @vitest-environment jsdom

import { act } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { showHook } from "@/platform/showHook.fixture";
import { Holders } from "@/state/holders.fixture";
import { useClearInterestKeywordsMutation, useUnregisterInterestKeywordMutation } from "./useInterestKeywordMutations";

test("no keyword counts as removed while the reply holds neither answer nor error", async () => {
  vi.spyOn(api, "post").mockResolvedValue({ data: {} });
  const [removal] = showHook(
    () => ({ one: useUnregisterInterestKeywordMutation(), all: useClearInterestKeywordsMutation() }),
    Holders,
  );

  await act(async () => {
    await expect(removal?.one.mutateAsync({ id: "KA1" })).rejects.toThrow("did not answer");
    await expect(removal?.all.mutateAsync(undefined)).rejects.toThrow("did not answer");
  });
});
