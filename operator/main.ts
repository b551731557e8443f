import { createServer } from "node:http";
import { parseArgs } from "node:util";
import { createWorld } from "./localWorld";
import { createOperator } from "./operator";

const { values } = parseArgs({
  options: { port: { type: "string", default: "4000" }, web: { type: "string" }, items: { type: "string" } },
});

const origin = `http://localhost:${values.port}`;
const world = createWorld(origin, values.items ? Number(values.items) : undefined);
const server = createServer(createOperator(world, values.web));

server.on("error", (error: NodeJS.ErrnoException) => {
  if (error.code !== "EADDRINUSE") throw error;
  console.error(`Port ${values.port} is in use: end the program that holds it, or give another with --port.`);
  process.exitCode = 1;
});
server.listen(Number(values.port), () => console.log(`The local operator answers at ${origin}`));
