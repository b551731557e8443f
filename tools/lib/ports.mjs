import { createServer } from "node:net";

export function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once("error", () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}

/** Returns the first free port, starting with the given one. */
export async function nextFreePort(port) {
  return (await isFree(port)) ? port : nextFreePort(port + 1);
}
