import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { parseArgs } from "node:util";
import { createWorld } from "./localWorld";
import { createOperator } from "./operator";

const { values } = parseArgs({
  options: {
    /** 0 lets the system choose a free port. */
    port: { type: "string", default: "4000" },
    /** Only this machine by default, because anyone who reaches the operator can sign in as any user. */
    host: { type: "string", default: process.env.OPERATOR_HOST ?? "127.0.0.1" },
    /** Origins that serve the app, when the operator does not serve it itself. */
    app: { type: "string", multiple: true },
    web: { type: "string" },
    items: { type: "string" },
  },
});

// No timeout for idle connections, because closing one could drop a request that was just sent.
const server = createServer({ keepAliveTimeout: 0 });

server.on("error", (error: NodeJS.ErrnoException) => {
  if (error.code !== "EADDRINUSE") throw error;
  console.error(`Port ${values.port} is in use: end the program that holds it, or give another with --port.`);
  process.exitCode = 1;
});
server.listen(Number(values.port), values.host, () => {
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const world = createWorld(origin, values.items ? Number(values.items) : undefined);
  server.on("request", createOperator(world, { webRoot: values.web, appOrigins: values.app }));
  console.log(`The local operator answers at ${origin}`);
});
