import { createServer } from "node:net";

function tryPort(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once("error", () => resolve(undefined));
    server.listen(port, () => {
      const found = server.address().port;
      server.close(() => resolve(found));
    });
  });
}

export async function isFree(port) {
  return (await tryPort(port)) !== undefined;
}

/** Any port that nothing uses. */
export function freePort() {
  return tryPort(0);
}

/** The first port from the given one on that nothing uses. */
export async function nextFreePort(port) {
  return (await isFree(port)) ? port : nextFreePort(port + 1);
}
