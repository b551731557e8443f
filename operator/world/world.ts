import { createOutside, type Outside } from "../outside/outside";
import type { Category, Designer, Lineup, Product } from "./catalogue";
import type { Item } from "./items";
import { Sessions } from "./sessions";
import { Shelf } from "./shelf";
import type { PreparedPerson, User } from "./users";

/** Everything that the shop knows. One file beside this one holds each domain's types and rules. */
export interface World {
  /** Where the operator answers, such as "http://localhost:4000": addresses of pictures and pages begin with it. */
  readonly origin: string;
  readonly sessions: Sessions;
  readonly outside: Outside;

  designers: Shelf<Designer>;
  categories: Shelf<Category>;
  products: Shelf<Product>;
  lineups: Shelf<Lineup>;
  items: Shelf<Item>;
  users: Shelf<User>;
  preparedPeople: PreparedPerson[];

  /** Back to the first state: what was added since the start is gone, and everyone is signed out. */
  reset(): void;
}

export function createWorld(origin = "http://localhost:4000"): World {
  return {
    origin,
    sessions: new Sessions(),
    outside: createOutside(),
    designers: new Shelf("브랜드"),
    categories: new Shelf("카테고리"),
    products: new Shelf("모델"),
    lineups: new Shelf("라인업"),
    items: new Shelf("상품"),
    users: new Shelf("회원"),
    preparedPeople: [],
    reset() {},
  };
}
