import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { Readable } from "node:stream";
import { pipeline } from "node:stream/promises";
import type { ReadableStream } from "node:stream/web";

function toFetchRequest(incoming: IncomingMessage, origin: string): Request {
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) headers.set(name, [value].flat().join(", "));
  const hasBody = incoming.method !== "GET" && incoming.method !== "HEAD";
  const init = { method: incoming.method, headers, body: hasBody ? Readable.toWeb(incoming) : null, duplex: "half" };
  // Node accepts its own stream type as a body, but the types only know the browser's.
  return new Request(origin + incoming.url, init as RequestInit);
}

/** Turns a handler of Fetch API requests into a listener for Node's HTTP server. */
export function createListener(
  origin: string,
  answer: (request: Request, connection: ServerResponse) => Promise<Response>,
): RequestListener {
  async function respond(incoming: IncomingMessage, outgoing: ServerResponse) {
    const { status, headers, body } = await answer(toFetchRequest(incoming, origin), outgoing);
    outgoing.writeHead(status, Object.fromEntries(headers));
    if (!body) return void outgoing.end();
    // When the client disconnects, the pipeline fails and cancels the body. Event streams remove their subscriber then.
    await pipeline(Readable.fromWeb(body as ReadableStream), outgoing).catch(() => undefined);
  }

  // The Fetch API throws on some requests that Node accepts, such as TRACE.
  return (incoming, outgoing) => respond(incoming, outgoing).catch(() => outgoing.destroy());
}
