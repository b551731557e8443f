import type { Page, Request } from "@playwright/test";

export const mentions = (request: Request, text: string) => request.postData()?.includes(text) ?? false;

/** Keeps the GraphQL requests that contain the text under way until they are released, and counts them. */
export async function holdRequests(page: Page, text: string) {
  let count = 0;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route("**/graphql", async (route) => {
    if (mentions(route.request(), text)) {
      count += 1;
      await released;
    }
    await route.fallback();
  });
  return { count: () => count, release };
}

/** Has the server refuse the GraphQL requests that contain the text, with a bare message. */
export async function refuseRequests(page: Page, text: string) {
  await page.route("**/graphql", (route) =>
    mentions(route.request(), text)
      ? route.fulfill({ json: { errors: [{ message: "Internal server error" }] } })
      : route.fallback(),
  );
}

/** From now on, gives the variables of each GraphQL request that contains a text, oldest first. */
export function sentVariables(page: Page) {
  const requests: { query: string; variables: unknown }[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/graphql") && request.method() === "POST") requests.push(request.postDataJSON());
  });
  return (text: string) => requests.filter(({ query }) => query.includes(text)).map(({ variables }) => variables);
}

export const REFUSED = { errors: [{ error: { code: 1000, messageLines: ["처리할 수 없습니다."] } }] };

/** Answers an operation of the gateway in the server's place. Gives how often it has been asked. */
export async function answerOperation(page: Page, operation: string, json: object) {
  let count = 0;
  await page.route("**/GatewayBatch", (route) => {
    if (!mentions(route.request(), `"${operation}"`)) return route.fallback();
    count += 1;
    return route.fulfill({ json });
  });
  return () => count;
}
