import { json, type Routes } from "./http/router";
import { endDraw, startNextDraw } from "./world/luckyDraws";
import { takeStep } from "./world/orderSteps";
import { chargesOf } from "./world/paying";

/** What bank, couriers, inspectors and marketing do behind the app: for tests and curious people. */
export const staffRoutes: Routes = {
  /** The steps stand in world/orderSteps.ts. */
  "POST /operator/purchases/:id/:step"({ params, world }) {
    const { id, status, deliveries } = takeStep(world, world.purchases.need(params.id ?? ""), params.step ?? "");
    return json({ id, status, deliveries });
  },

  /** The latest purchase of an item: what was charged for it, and where it goes. */
  "GET /operator/items/:id/purchase"({ params, world }) {
    const purchase = world.purchases.all.findLast(({ itemId }) => itemId === params.id);
    if (!purchase) return new Response(null, { status: 404 });
    return json({ ...purchase, charges: chargesOf(world, purchase) });
  },

  "POST /operator/lucky-draw/end"({ world }) {
    endDraw(world);
    return new Response(null, { status: 204 });
  },
  "POST /operator/lucky-draw/next"({ world }) {
    startNextDraw(world);
    return new Response(null, { status: 204 });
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
