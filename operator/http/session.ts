import { Refusal } from "../world/refusal";
import type { User } from "../world/users";
import type { RouteContext } from "./router";

/** The person whose token came with the request. */
export function signedInUser({ request, world }: RouteContext): User {
  const session = world.sessions.check(request.headers.get("authorization"));
  if (session.state === "signedIn") return world.users.need(session.userId);
  throw new Refusal("AUTHORIZATION_REQUIRED", "로그인이 필요합니다.");
}
