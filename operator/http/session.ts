import { holderOf, sessionRefusal } from "../world/sessions";
import type { User } from "../world/users";
import type { RouteContext } from "./router";

/** The person whose token came with the request. */
export function signedInUser({ request, world }: RouteContext): User {
  const authorization = request.headers.get("authorization");
  const user = holderOf(world, authorization);
  if (user) return user;
  throw sessionRefusal(world, authorization);
}
