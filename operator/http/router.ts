import type { LocalWorld } from "../localWorld";
import { endExpiredAccounts } from "../world/ordering";

export interface RouteContext {
  request: Request;
  url: URL;
  /** The values of the `:name` parts of the path. A `*` at its end is `rest`. */
  params: Record<string, string>;
  world: LocalWorld;
}

export type RouteHandler = (context: RouteContext) => Response | Promise<Response>;

/** Handlers by "METHOD /path/:name/*". Each folder of the operator exports its own table. */
export type Routes = Record<string, RouteHandler>;

interface CompiledRoute {
  method: string;
  pattern: RegExp;
  handler: RouteHandler;
}

function compile(key: string, handler: RouteHandler): CompiledRoute {
  const [method = "GET", path = "/"] = key.split(" ");
  const source = path
    .replace(/[.+()]/g, "\\$&")
    .replace(/:(\w+)/g, "(?<$1>[^/]+)")
    .replace(/\*$/, "(?<rest>.*)");
  return { method, pattern: new RegExp(`^${source}$`), handler };
}

export function createRouter(...tables: Routes[]) {
  const routes = tables.flatMap((table) => Object.entries(table).map(([key, handler]) => compile(key, handler)));

  return function route(request: Request, world: LocalWorld): Response | Promise<Response> | undefined {
    const url = new URL(request.url);
    for (const { method, pattern, handler } of routes) {
      const match = method === request.method ? pattern.exec(url.pathname) : null;
      if (match) {
        const params = Object.fromEntries(
          Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]),
        );
        endExpiredAccounts(world);
        return handler({ request, url, params, world });
      }
    }
    return undefined;
  };
}

export function json(body: unknown, init?: ResponseInit): Response {
  return Response.json(body, init);
}

export function html(body: string, init?: ResponseInit): Response {
  return new Response(body, { ...init, headers: { "content-type": "text/html; charset=utf-8", ...init?.headers } });
}
