/** Lets the app read the answers where its bundler serves it on another port. No other page can. */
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
