// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { signInWithAppleOnAndroid } from "@/features/signIn/providers";
import { signInWithAppleOnWeb } from "@/platform/apple";
import type { AppleWebSettings } from "@/platform/apple/types";

vi.mock("@/platform/apple");

test.each([
  ["carries what was sent", {}, { idToken: "id", nonce: expect.any(String), code: "code", osType: "AOS" }],
  ["belongs to another request", { state: "theirs" }, undefined],
  ["carries no state", { state: undefined }, undefined],
  ["carries no identity", { id_token: undefined }, undefined],
])("an answer of Apple's that %s", async (_case, difference, credential) => {
  vi.mocked(signInWithAppleOnWeb).mockImplementation(async ({ nonce, state }: AppleWebSettings) => {
    return { id_token: "id", code: "code", nonce, state, ...difference };
  });
  expect(await signInWithAppleOnAndroid("https://shop.example/apple")).toEqual(credential);
});
