import { sessionRefusal, userOfToken } from "../world/sessions";
import type { User } from "../world/users";
import type { RouteContext } from "./router";

/** Returns the user of the request's token, or throws the refusal for a missing or invalid one. */
export function signedInUser({ request, world }: RouteContext): User {
  const authorization = request.headers.get("authorization");
  const user = userOfToken(world, authorization);
  if (user) return user;
  throw sessionRefusal(world, authorization);
}
