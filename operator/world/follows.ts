interface Followed {
  id: string;
  followCount: number;
}

/** Following the same target again does not change its count. */
export function follow<T extends Followed>(ids: Set<string>, target: T): T {
  if (!ids.has(target.id)) target.followCount += 1;
  ids.add(target.id);
  return target;
}

export function unfollow<T extends Followed>(ids: Set<string>, target: T): T {
  if (ids.delete(target.id)) target.followCount -= 1;
  return target;
}
