/** `npm run serve -- --port N`: serves the built app and the local operator at one address. */
import { parseArgs } from "node:util";
import { startOperator } from "./lib/operator.mjs";
import { installPackages } from "./lib/packages.mjs";
import { isFree, nextFreePort } from "./lib/ports.mjs";
import { exitWithError, print, requireRunning, stopChildrenOnSignal } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

const { values } = parseArgs({ options: { port: { type: "string", default: "4000" } } });
const port = Number(values.port);

stopChildrenOnSignal();
if (!(await isFree(port))) {
  exitWithError(`Port ${port} is in use. Take another one: npm run serve -- --port ${await nextFreePort(port + 1)}`);
}
await installPackages();

print("Building the app if it has changed…");
const { code, output, folder } = await buildWeb();
if (code !== 0) exitWithError("The app could not be built.", output);

const operator = await startOperator(port, "--web", folder).catch((error) => exitWithError(error.message));
requireRunning("The local operator", operator);
print(`The app:      ${operator.address}`);
print(`The operator: ${operator.address}/operator`);
