import { createOutside, type Outside } from "./outside/outside";
import { seedShop } from "./world/seed/shop";
import { Sessions } from "./world/sessions";
import type { World } from "./world/world";

/** The shop's data together with the simulated outside services. */
export interface LocalWorld extends World {
  outside: Outside;
}

export function createWorld(origin = "http://localhost:4000", ordinaryItems?: number): LocalWorld {
  const sessions = new Sessions();
  return {
    origin,
    sessions,
    outside: createOutside(),
    ...seedShop(Date.now(), ordinaryItems),
    reset() {
      sessions.endAll();
      Object.assign(this, seedShop(Date.now(), ordinaryItems), { outside: createOutside() });
    },
  };
}
