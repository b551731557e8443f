import { json, type Routes } from "../http/router";
import type { Push } from "../world/outsideServices";
import { APP_DATA_PATH } from "./initialDocuments";
import type { AttributionLink } from "./outside";
import { certificationRoutes } from "./pages/certification";
import { consignmentStaffRoutes } from "./pages/consignments";
import { customerChatRoutes } from "./pages/customerChat";
import { fraudRecordRoutes } from "./pages/fraudRecords";
import { orderRoutes } from "./pages/orders";
import { paymentRoutes } from "./pages/payment";
import { postcodeRoutes } from "./pages/postcode";
import { signInRoutes } from "./pages/signIn";
import { startRoutes } from "./pages/start";

const deviceOf = (url: URL) => url.searchParams.get("device") ?? "";
const noContent = () => new Response(null, { status: 204 });
const notFound = () => json({ message: "Not found" }, { status: 404 });

/** What the app's web build requests from the outside services. */
const serviceRoutes: Routes = {
  "GET /outside/events": ({ url, world }) => world.outside.apps.connect(deviceOf(url)),

  async "POST /outside/reports/:sink"({ params, request, url, world }) {
    const contents: { at: number } | { at: number }[] = await request.json();
    world.outside.reports.add(params.sink ?? "", deviceOf(url), [contents].flat());
    return noContent();
  },

  "POST /outside/launching-push": ({ url, world }) => json(world.outside.takeLaunchingPush(deviceOf(url)) ?? null),

  "POST /outside/attribution/start"({ url, world }) {
    const { installations } = world.outside;
    const isFirst = !installations.has(deviceOf(url));
    installations.add(deviceOf(url));
    const link = world.outside.takePendingLink();
    const conversion = { af_status: link ? "Non-organic" : "Organic", is_first_launch: String(isFirst) };
    return json({ conversion, link });
  },

  "GET /outside/documents/*"({ params, world }) {
    const fields = world.outside.documents.read(params.rest ?? "", world);
    return fields ? json(fields) : notFound();
  },

  /** Answers like a cloud function: the data is a JSON text inside the JSON answer. */
  "GET /functions/appServerlessData": ({ world }) =>
    json({ body: JSON.stringify(world.outside.documents.read(APP_DATA_PATH, world) ?? {}) }),

  "GET /outside/realtime": ({ url, world }) =>
    json({ value: world.outside.realtime.get(url.searchParams.get("path") ?? "") }),
};

/** What developers and tests can do to the services. */
const operatorRoutes: Routes = {
  "GET /operator/reports": ({ url, world }) =>
    json(world.outside.reports.list({ sink: url.searchParams.get("sink"), device: url.searchParams.get("device") })),

  "DELETE /operator/reports"({ world }) {
    world.outside.reports.clear();
    return noContent();
  },

  async "POST /operator/push"({ request, world }) {
    const push: Push = await request.json();
    return json({ reached: world.outside.push(push) });
  },

  async "POST /operator/marketing-push"({ request, world }) {
    return json({ reached: world.outside.apps.send("marketing-push", await request.json()) });
  },

  async "POST /operator/attribution-link"({ request, world }) {
    const link: AttributionLink = await request.json();
    return json({ reached: world.outside.openLink(link) });
  },

  async "PUT /outside/documents/*"({ params, request, world }) {
    world.outside.documents.write(params.rest ?? "", await request.json());
    return noContent();
  },

  "DELETE /outside/documents/*"({ params, world }) {
    world.outside.documents.write(params.rest ?? "", undefined);
    return noContent();
  },

  async "PUT /outside/realtime"({ request, url, world }) {
    world.outside.realtime.set(url.searchParams.get("path") ?? "", await request.json());
    return noContent();
  },

  /** A shared short link. It opens the app, which then gets the link's target from the attribution service. */
  "GET /link"({ url, world }) {
    world.outside.keepLinkForStart({ isDeferred: false, data: Object.fromEntries(url.searchParams) });
    return new Response(null, { status: 302, headers: { location: "/" } });
  },
};

export const outsideRoutes: Routes = {
  ...serviceRoutes,
  ...operatorRoutes,
  ...signInRoutes,
  ...orderRoutes,
  ...paymentRoutes,
  ...certificationRoutes,
  ...fraudRecordRoutes,
  ...consignmentStaffRoutes,
  ...customerChatRoutes,
  ...postcodeRoutes,
  ...startRoutes,
};
