/*
 * Lets a user ban another one, unless both are the same or still trade with each other. Both
 * checks precede the changes, so a refusal changes nothing.
 */
import { isTrading } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Hides the other user's content from this user. */
export function block(world: World, user: User, otherId: string): User {
  const other = world.users.getOrThrow(otherId);
  if (other === user) throw refusal("본인은 차단할 수 없습니다.");
  if (isTrading(world, user.id, other.id)) throw refusal("거래중인 상품이 있습니다.");
  user.bannedUserIds.add(other.id);
  user.followedSellerIds.delete(other.id);
  return other;
}
