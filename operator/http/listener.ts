import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { Readable } from "node:stream";
import { pipeline } from "node:stream/promises";
import type { ReadableStream } from "node:stream/web";

function requestOf(incoming: IncomingMessage, origin: string): Request {
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) headers.set(name, [value].flat().join(", "));
  const hasBody = incoming.method !== "GET" && incoming.method !== "HEAD";
  const init = { method: incoming.method, headers, body: hasBody ? Readable.toWeb(incoming) : null, duplex: "half" };
  // Node takes a stream of its own as a body; the types know only the browser's.
  return new Request(origin + incoming.url, init as RequestInit);
}

/** Lets a function over the Fetch API's requests and responses answer for a server of Node's. */
export function createListener(
  origin: string,
  answer: (request: Request, connection: ServerResponse) => Promise<Response>,
): RequestListener {
  async function respond(incoming: IncomingMessage, outgoing: ServerResponse) {
    const { status, headers, body } = await answer(requestOf(incoming, origin), outgoing);
    outgoing.writeHead(status, Object.fromEntries(headers));
    if (!body) return void outgoing.end();
    // Whoever hangs up ends the answer: a stream of events then forgets its listener.
    await pipeline(Readable.fromWeb(body as ReadableStream), outgoing).catch(() => undefined);
  }

  // The Fetch API refuses some requests that Node lets in, such as a TRACE.
  return (incoming, outgoing) => respond(incoming, outgoing).catch(() => outgoing.destroy());
}
