import { Refusal } from "../world/refusal";
import { holderOf } from "../world/sessions";
import type { User } from "../world/users";
import type { RouteContext } from "./router";

/** The person whose token came with the request. */
export function signedInUser({ request, world }: RouteContext): User {
  const user = holderOf(world, request.headers.get("authorization"));
  if (user) return user;
  throw new Refusal("AUTHORIZATION_REQUIRED", "로그인이 필요합니다.");
}
