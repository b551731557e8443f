type Stream = ReadableStreamDefaultController<Uint8Array>;

/** The running apps. Each receives events on its own stream. */
export class ConnectedApps {
  readonly #devices = new Map<Stream, string>();

  connect(device: string): Response {
    let own: Stream;
    const body = new ReadableStream<Uint8Array>({
      start: (stream) => {
        own = stream;
        this.#devices.set(stream, device);
        stream.enqueue(encode(": connected\n\n"));
      },
      cancel: () => void this.#devices.delete(own),
    });
    return new Response(body, { headers: { "content-type": "text/event-stream", "cache-control": "no-store" } });
  }

  /** Sends to one device or to all, and returns the number of apps reached. */
  send(type: string, content: unknown, device?: string): number {
    const text = encode(`event: ${type}\ndata: ${JSON.stringify(content)}\n\n`);
    const streams = [...this.#devices].filter(([, name]) => !device || name === device);
    for (const [stream] of streams) stream.enqueue(text);
    return streams.length;
  }
}

const encode = (text: string) => new TextEncoder().encode(text);
