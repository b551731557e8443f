import { json, type Routes } from "./http/router";
import { takeStep } from "./world/orderSteps";

/** What bank, couriers, inspectors and marketing do behind the app: for tests and curious people. */
export const staffRoutes: Routes = {
  /** The steps stand in world/orderSteps.ts. */
  "POST /operator/purchases/:id/:step"({ params, world }) {
    const { id, status, deliveries } = takeStep(world, world.purchases.need(params.id ?? ""), params.step ?? "");
    return json({ id, status, deliveries });
  },

  /** A banner that greets everyone over the whole app, until it is taken down. */
  "PUT /operator/greeting"({ world }) {
    world.isGreeting = true;
    return new Response(null, { status: 204 });
  },
  "DELETE /operator/greeting"({ world }) {
    world.isGreeting = false;
    return new Response(null, { status: 204 });
  },
};
