import type { RequestListener, ServerResponse } from "node:http";
import { cafeRoutes } from "./cafe/routes";
import { gatewayRoutes } from "./gateway/batch";
import { graphqlRoutes } from "./graphql/routes";
import { crossOriginHeaders } from "./http/crossOrigin";
import { applyFault, clearFault, faultRoutes } from "./http/faults";
import { createListener } from "./http/listener";
import { createRouter, json, type Routes } from "./http/router";
import { createWebFiles } from "./http/webFiles";
import type { LocalWorld } from "./localWorld";
import { photoLibraryRoutes } from "./outside/photoLibrary";
import { outsideRoutes } from "./outside/routes";
import { pictureRoutes } from "./pictures/routes";
import { sessionRoutes } from "./sessions";
import { staffRoutes } from "./staff";
import { storeRoutes } from "./store/routes";
import { uploadRoutes } from "./uploads";
import { Refusal } from "./world/refusal";

const worldRoutes: Routes = {
  "POST /operator/reset"({ world }) {
    world.reset();
    clearFault();
    return new Response(null, { status: 204 });
  },
};

const route = createRouter(
  pictureRoutes,
  uploadRoutes,
  gatewayRoutes,
  graphqlRoutes,
  faultRoutes,
  worldRoutes,
  sessionRoutes,
  staffRoutes,
  storeRoutes,
  cafeRoutes,
  photoLibraryRoutes,
  outsideRoutes,
);

/** Readable for the clients of both the gateway and the GraphQL services, which report errors with status 200. */
const serverFailure = {
  errors: [{ message: "Internal server error", error: { code: "UNKNOWN", messageLines: ["Simulated fault"] } }],
};

interface OperatorOptions {
  /** The folder of a web build. The operator then serves the app too. */
  webRoot?: string;
  /** Other origins whose pages may call the operator. */
  appOrigins?: string[];
}

export function createOperator(world: LocalWorld, { webRoot, appOrigins = [] }: OperatorOptions = {}): RequestListener {
  const webFile = webRoot === undefined ? undefined : createWebFiles(webRoot);

  async function handleRequest(request: Request, connection: ServerResponse): Promise<Response> {
    if (request.method === "OPTIONS") return new Response(null, { status: 204 });
    const { pathname } = new URL(request.url);

    const failure = await applyFault(pathname);
    if (failure === 0) connection.destroy();
    if (failure !== undefined) return json(serverFailure, { status: failure || 500 });

    const found = (await webFile?.(request, pathname)) ?? (await route(request, world));
    if (!found && pathname === "/") {
      return new Response(null, { status: 302, headers: { location: appOrigins[0] ?? "/operator" } });
    }
    return found ?? json({ message: `No route for ${request.method} ${pathname}` }, { status: 404 });
  }

  /** Answers errors that the service has not turned into its own format. */
  function toErrorResponse(failure: unknown): Response {
    if (failure instanceof Refusal) return json({ message: failure.message }, { status: 400 });
    console.error(failure);
    return json({ message: "The operator failed" }, { status: 500 });
  }

  return createListener(world.origin, async (request, connection) => {
    const response = await handleRequest(request, connection).catch(toErrorResponse);
    for (const [name, value] of Object.entries(crossOriginHeaders(request, appOrigins)))
      response.headers.set(name, value);
    return response;
  });
}
