/** Allows only the app's own origins to read answers. The development server runs on another port than the operator. */
export function crossOriginHeaders(request: Request, appOrigins: string[]): Record<string, string> {
  const origin = request.headers.get("origin");
  if (!origin || !appOrigins.includes(origin)) return { vary: "origin" };
  return {
    "access-control-allow-origin": origin,
    "access-control-allow-credentials": "true",
    "access-control-allow-methods": "GET, POST, PUT, PATCH, DELETE, OPTIONS",
    "access-control-allow-headers": request.headers.get("access-control-request-headers") ?? "*",
    "access-control-expose-headers": "authorization",
    "access-control-max-age": "600",
    vary: "origin",
  };
}
