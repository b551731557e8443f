import { createOutside, type Outside } from "../outside/outside";
import { type Shop, seedShop } from "./seed/shop";
import { Sessions } from "./sessions";

/** Everything that the operator knows. One file beside this one holds each domain's types and rules. */
export interface World extends Shop {
  /** Where the operator answers, such as "http://localhost:4000": addresses of pictures and pages begin with it. */
  readonly origin: string;
  readonly sessions: Sessions;
  outside: Outside;

  /** Back to the first state: what came since the start is gone, and everyone is signed out. */
  reset(): void;
}

export function createWorld(origin = "http://localhost:4000", ordinaryItems?: number): World {
  const sessions = new Sessions();
  return {
    origin,
    sessions,
    outside: createOutside(),
    ...seedShop(Date.now(), ordinaryItems),
    reset() {
      sessions.closeAll();
      Object.assign(this, seedShop(Date.now(), ordinaryItems), { outside: createOutside() });
    },
  };
}
