// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { deviceTracking } from "@/features/session/device/useDeviceTracking";
import { eventually } from "@/platform/eventually.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { sayFailed } from "@/ui/popup/toast";

vi.mock("@/ui/popup/toast", { spy: true });

/** Answers every GraphQL operation alike. Gives what was asked, with the token it carried. */
function answer(reply: object) {
  const asked: { token: string | null; operation: string }[] = [];
  vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
    if (!address.endsWith("/graphql")) return new Response();
    const token = new Headers(init.headers).get("authorization");
    asked.push({ token, operation: String(init.body) });
    return Response.json(reply);
  });
  return asked;
}

const { onUserUpdateDeviceWithSignOut, onUserUpdateDeviceWithDeleteUser } = deviceTracking;

test("a sign-out reaches the server with the token of the session that it ends, each time", async () => {
  const asked = answer({ data: { userSignOut2308: { __typename: "UserEntity", id: "7" } } });
  for (const token of ["Bearer a", "Bearer b"]) {
    VeskStorage.set(VeskStorageIds.AccessToken, token);
    await onUserUpdateDeviceWithSignOut();
    handleUserVarSignOut();
  }
  expect(asked.map(({ token }) => token)).toEqual(["Bearer a", "Bearer b"]);
  expect(asked[0]?.operation).toMatch(/"deviceType":"AOS".*"deviceUniqueId":"\w+"/);
});

const refusal = (message: string) => ({ data: null, errors: [{ message }] });

test.each([
  { reply: { data: { userDeleteUser2308: { __typename: "UserEntity", id: "7" } } }, told: "deleted" },
  { reply: refusal(JSON.stringify({ title: "진행중인 거래가 있습니다.", alert: "나중에" })), told: "refused" },
  { reply: refusal("Internal server error"), told: "failed" },
])("an account deletion answered with $reply: $told", async ({ reply, told }) => {
  answer(reply);
  const heard: string[] = [];
  vi.mocked(sayFailed).mockImplementation(() => void heard.push("failed"));
  await onUserUpdateDeviceWithDeleteUser(
    () => heard.push("deleted"),
    () => heard.push("refused"),
  );
  await eventually(() => expect(heard).toEqual([told]));
});
