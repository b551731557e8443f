import type { Neighbours } from "./neighbours";
import type { Shop } from "./seed/shop";
import type { Sessions } from "./sessions";

/** Everything that the operator knows. One file beside this one holds each domain's types and rules. */
export interface World extends Shop {
  /** Where the operator answers, such as "http://localhost:4000": addresses of pictures and pages begin with it. */
  readonly origin: string;
  readonly sessions: Sessions;
  outside: Neighbours;

  /** Back to the first state: what came since the start is gone, and everyone is signed out. */
  reset(): void;
}
