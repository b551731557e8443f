/** `npm run serve -- --port N`: the built app and the local operator at one address, as one would publish them. */
import { parseArgs } from "node:util";
import { startOperator } from "./lib/operator.mjs";
import { installPackages } from "./lib/packages.mjs";
import { isFree, nextFreePort } from "./lib/ports.mjs";
import { endChildrenWithMe, giveUp, needs, say } from "./lib/processes.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

const { values } = parseArgs({ options: { port: { type: "string", default: "4000" } } });
const port = Number(values.port);

endChildrenWithMe();
if (!(await isFree(port))) {
  giveUp(`Port ${port} is in use. Take another one: npm run serve -- --port ${await nextFreePort(port + 1)}`);
}
await installPackages();

say("Building the app, unless its build is current…");
const { code, output, folder } = await buildWeb();
if (code !== 0) giveUp("The app could not be built.", output);

const operator = await startOperator(port, "--web", folder).catch((error) => giveUp(error.message));
needs("The local operator", operator);
say(`The app:      ${operator.address}`);
say(`The operator: ${operator.address}/operator`);
