/** `npm start`: the app in the browser, with the local operator behind it. Changes to the app show at once. */
import { startBundler } from "./lib/bundler.mjs";
import { startOperator } from "./lib/operator.mjs";
import { installPackages } from "./lib/packages.mjs";
import { isFree, nextFreePort } from "./lib/ports.mjs";
import { endChildrenWithMe, giveUp, needs, say } from "./lib/processes.mjs";
import { loadOnce } from "./lib/webPage.mjs";

async function portFrom(setting, usual) {
  const port = Number(process.env[setting] ?? usual);
  if (await isFree(port)) return port;
  return giveUp(`Port ${port} is in use. Take another one: ${setting}=${await nextFreePort(port + 1)} npm start`);
}

endChildrenWithMe();
const appPort = await portFrom("PORT", 8081);
const operatorPort = await portFrom("OPERATOR_PORT", 4000);
await installPackages();

say("Starting…");
const address = `http://localhost:${appPort}`;
const operator = await startOperator(operatorPort, "--app", address).catch((error) => giveUp(error.message));
const bundler = startBundler(appPort, { OPERATOR_URL: operator.address });
needs("The local operator", operator);
needs("The bundler", bundler);

await loadOnce(address).catch((error) => say(error.message));

say(`The app:      ${address}`);
say(`The operator: ${operator.address}/operator`);
