import { json, type Routes } from "./http/router";
import { endDraw, startNextDraw } from "./world/luckyDraws";
import { takeStep } from "./world/orderSteps";
import { chargesOf } from "./world/paying";

/** What the bank, couriers, inspectors and marketing would do. For tests and developers. */
export const staffRoutes: Routes = {
  /** The steps are defined in world/orderSteps.ts. */
  "POST /operator/purchases/:id/:step"({ params, world }) {
    const { id, status, deliveries } = takeStep(world, world.purchases.getOrThrow(params.id ?? ""), params.step ?? "");
    return json({ id, status, deliveries });
  },

  /** Returns the latest purchase of an item, with what the buyer was charged. */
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

  /** Shows a popup banner to every user until it is deleted. */
  "PUT /operator/greeting"({ world }) {
    world.isGreetingBannerOn = true;
    return new Response(null, { status: 204 });
  },
  "DELETE /operator/greeting"({ world }) {
    world.isGreetingBannerOn = false;
    return new Response(null, { status: 204 });
  },
};
