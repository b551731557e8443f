// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { deviceTracking } from "@/features/session/device/useDeviceTracking";
import { eventually } from "@/platform/eventually.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

vi.mock("@/ui/overlay/toast/toast", { spy: true });

/** Sends `reply` to every GraphQL request. Returns the requests with their tokens. */
function mockReply(reply: object) {
  const requests: { token: string | null; operation: string }[] = [];
  vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
    if (!address.endsWith("/graphql")) return new Response();
    const token = new Headers(init.headers).get("authorization");
    requests.push({ token, operation: String(init.body) });
    return Response.json(reply);
  });
  return requests;
}

const { onUserUpdateDeviceWithSignOut, onUserUpdateDeviceWithDeleteUser } = deviceTracking;

test("each sign-out is sent with the token of the session that it ends", async () => {
  const requests = mockReply({ data: { userSignOut2308: { __typename: "UserEntity", id: "7" } } });
  for (const token of ["Bearer a", "Bearer b"]) {
    VeskStorage.set(VeskStorageIds.AccessToken, token);
    await onUserUpdateDeviceWithSignOut();
    handleUserVarSignOut();
  }
  expect(requests.map(({ token }) => token)).toEqual(["Bearer a", "Bearer b"]);
  expect(requests[0]?.operation).toMatch(/"deviceType":"AOS".*"deviceUniqueId":"\w+"/);
});

const refusal = (message: string) => ({ data: null, errors: [{ message }] });

test.each([
  { reply: { data: { userDeleteUser2308: { __typename: "UserEntity", id: "7" } } }, expected: "deleted" },
  { reply: refusal(JSON.stringify({ title: "진행중인 거래가 있습니다.", alert: "나중에" })), expected: "refused" },
  { reply: refusal("Internal server error"), expected: "failed" },
])("an account deletion answered with $reply: $expected", async ({ reply, expected }) => {
  mockReply(reply);
  const results: string[] = [];
  vi.mocked(showRequestFailedToast).mockImplementation(() => void results.push("failed"));
  await onUserUpdateDeviceWithDeleteUser(
    () => results.push("deleted"),
    () => results.push("refused"),
  );
  await eventually(() => expect(results).toEqual([expected]));
});
