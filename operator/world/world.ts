import type { OutsideServices } from "./outsideServices";
import type { Shop } from "./seed/shop";
import type { Sessions } from "./sessions";

/** All data of the local operator. Each domain's types and rules are in a file of this folder. */
export interface World extends Shop {
  /** Where the operator answers, such as "http://localhost:4000": addresses of pictures and pages begin with it. */
  readonly origin: string;
  readonly sessions: Sessions;
  outside: OutsideServices;

  /** Restores the initial data, and signs everyone out. */
  reset(): void;
}
