/** `npm start`: runs the app in the browser with the local operator, and reloads the app when its code changes. */
import { startBundler } from "./lib/bundler.mjs";
import { startOperator } from "./lib/operator.mjs";
import { installPackages } from "./lib/packages.mjs";
import { isFree, nextFreePort } from "./lib/ports.mjs";
import { exitWithError, print, requireRunning, stopChildrenOnSignal } from "./lib/processes.mjs";
import { preloadPage } from "./lib/webPage.mjs";

async function requirePort(setting, defaultPort) {
  const port = Number(process.env[setting] ?? defaultPort);
  if (await isFree(port)) return port;
  return exitWithError(
    `Port ${port} is in use. Take another one: ${setting}=${await nextFreePort(port + 1)} npm start`,
  );
}

stopChildrenOnSignal();
const appPort = await requirePort("PORT", 8081);
const operatorPort = await requirePort("OPERATOR_PORT", 4000);
await installPackages();

print("Starting…");
const address = `http://localhost:${appPort}`;
const operator = await startOperator(operatorPort, "--app", address).catch((error) => exitWithError(error.message));
const bundler = startBundler(appPort, { OPERATOR_URL: operator.address });
requireRunning("The local operator", operator);
requireRunning("The bundler", bundler);

await preloadPage(address).catch((error) => print(error.message));

print(`The app:      ${address}`);
print(`The operator: ${operator.address}/operator`);
