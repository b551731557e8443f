// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { signInWithAppleOnAndroid } from "@/features/signIn/providers";
import { signInWithAppleOnWeb } from "@/platform/apple";
import type { AppleWebSettings } from "@/platform/apple/types";

vi.mock("@/platform/apple");

test.each([
  ["matches the request", {}, { idToken: "id", nonce: expect.any(String), code: "code", osType: "AOS" }],
  ["belongs to another request", { state: "theirs" }, undefined],
  ["has no state", { state: undefined }, undefined],
  ["has no identity token", { id_token: undefined }, undefined],
])("a response from Apple that %s", async (_case, difference, credential) => {
  vi.mocked(signInWithAppleOnWeb).mockImplementation(async ({ nonce, state }: AppleWebSettings) => {
    return { id_token: "id", code: "code", nonce, state, ...difference };
  });
  expect(await signInWithAppleOnAndroid("https://shop.example/apple")).toEqual(credential);
});
