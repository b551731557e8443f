import { json, type RouteHandler, type Routes } from "./http/router";
import { moveParcel, receiveMoney } from "./world/ordering";
import type { Purchase } from "./world/purchases";
import type { World } from "./world/world";

const onPurchase =
  (act: (world: World, purchase: Purchase) => Purchase): RouteHandler =>
  ({ params, world }) => {
    const { id, status, deliveries } = act(world, world.purchases.need(params.id ?? ""));
    return json({ id, status, deliveries });
  };

/** What bank, couriers, inspectors and marketing do behind the app: for tests and curious people. */
export const staffRoutes: Routes = {
  "POST /operator/purchases/:id/deposit": onPurchase(receiveMoney),
  "POST /operator/purchases/:id/parcel": onPurchase((_world, purchase) => moveParcel(purchase)),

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
