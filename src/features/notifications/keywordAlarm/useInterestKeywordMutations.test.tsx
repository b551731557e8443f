// @vitest-environment jsdom

import { AxiosError } from "axios";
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
import {
  useClearInterestKeywordsMutation,
  useToggleInterestKeywordMutation,
  useUnregisterInterestKeywordMutation,
} from "./useInterestKeywordMutations";

// Its pings would count as lost responses.
vi.mock("@/api/recovery", async (importOriginal) => ({
  ...(await importOriginal<typeof import("@/api/recovery")>()),
  watchServer: () => ({ waitForRecovery: () => undefined, isDown: () => false }),
}));

test("removing keywords fails if the response contains neither an answer nor an error", async () => {
  vi.spyOn(api, "post").mockResolvedValue({ data: {} });
  const [removal] = renderHook(
    () => ({ one: useUnregisterInterestKeywordMutation(), all: useClearInterestKeywordsMutation() }),
    StateProviders,
  );

  await act(async () => {
    await expect(removal?.one.mutateAsync({ id: "KA1" })).rejects.toThrow("did not answer");
    await expect(removal?.all.mutateAsync(undefined)).rejects.toThrow("did not answer");
  });
});

/** Mocks a gateway whose first `count` responses are lost. */
function loseAnswers(count: number) {
  const world = createWorld();
  const route = createRouter(gatewayRoutes);
  VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.createToken(BUYER_ID));
  let left = count;
  api.defaults.adapter = async (config) => {
    const headers = { authorization: String(config.headers.authorization) };
    const request = new Request(`${world.origin}/gateway/GatewayBatch`, { method: "POST", headers, body: config.data });
    const data = await (await route(request, world))?.json();
    if (left-- > 0) throw new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);
    return { data, status: 200, statusText: "OK", headers: {}, config };
  };
  return world;
}

// The client sends removals and reads up to four times, but a toggle only once.
test.each([
  ["removal", 1, ["success"], undefined],
  ["removal", 8, ["error", "success"], undefined],
  ["switch", 1, ["success"], false],
  ["switch", 5, ["error", "success"], false],
] as const)(
  "a keyword's %s takes effect once if %i responses are lost",
  async (change, lost, results, isAlertEnabled) => {
    vi.restoreAllMocks();
    vi.useFakeTimers();
    const world = loseAnswers(lost);
    const shown = renderHook(
      () => ({ removal: useUnregisterInterestKeywordMutation(), switch: useToggleInterestKeywordMutation() }),
      StateProviders,
    );

    for (const result of results) {
      await act(async () => {
        shown.at(-1)?.[change].mutate({ id: "KA0000000001", isAlertEnabled: true });
        await vi.runAllTimersAsync();
      });
      expect(shown.at(-1)?.[change].status).toBe(result);
    }
    vi.useRealTimers();
    expect(world.keywordAlarms.all.find(({ id }) => id === "KA0000000001")?.isAlertEnabled).toBe(isAlertEnabled);
  },
);
