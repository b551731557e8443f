import { spawn } from "node:child_process";
import { once } from "node:events";
import { setTimeout as pause } from "node:timers/promises";
import { fileURLToPath } from "node:url";

/** The project's folder. All commands run there. */
export const projectRoot = fileURLToPath(new URL("../..", import.meta.url));

const running = new Set();
let ending = false;

function killGroup(child, signal) {
  try {
    // Each child has its own process group, so that its children are stopped too.
    process.kill(-child.pid, signal);
  } catch {
    // It has already ended.
  }
}

process.on("exit", () => {
  for (const child of running) killGroup(child, "SIGKILL");
});

/** Stops all child processes when the user stops this command, for example with Ctrl-C. */
export function stopChildrenOnSignal() {
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) {
    process.on(signal, () => {
      ending = true;
      const closed = [...running].map((child) => once(child, "close"));
      for (const child of running) killGroup(child, "SIGTERM");
      Promise.race([Promise.all(closed), pause(2000)]).then(() => process.exit(130));
    });
  }
}

/**
 * Starts a program in the project's folder. Its output is collected, not printed.
 * @param {string[]} command the program and its arguments
 * @param {Record<string, string>} [env] additions to the environment
 */
export function start([program, ...args], env = {}) {
  const child = spawn(program, args, {
    cwd: projectRoot,
    env: { ...process.env, ...env },
    stdio: ["ignore", "pipe", "pipe"],
    detached: true,
  });
  const printed = [];
  child.stdout.on("data", (chunk) => printed.push(chunk));
  child.stderr.on("data", (chunk) => printed.push(chunk));
  running.add(child);

  const ended = new Promise((resolve) => {
    child.on("error", (error) => {
      running.delete(child);
      resolve({ code: 127, output: error.message });
    });
    child.on("close", (code) => {
      running.delete(child);
      resolve({ code: code ?? 1, output: output() });
    });
  });
  const output = () => Buffer.concat(printed).toString().trim();
  return { ended, output, stop: () => killGroup(child, "SIGTERM") };
}

/** Runs a program in the project's folder until it ends. Resolves to its exit code and its output. */
export function run(command, env) {
  return start(command, env).ended;
}

/** Returns the path of a program that an npm package has installed. */
export function packageProgram(name) {
  return `${projectRoot}node_modules/.bin/${name}`;
}

/** Prints a line, unless the user has stopped the command. */
export function print(text) {
  if (!ending) console.log(text);
}

/** Prints the details and the reason, and exits with an error. */
export function exitWithError(sentence, details = "") {
  if (ending) return new Promise(() => {});
  if (details) console.error(details);
  console.error(sentence);
  return process.exit(1);
}

/** Exits with the program's output if it ends before this command. */
export function requireRunning(name, { ended }) {
  ended.then(({ output }) => {
    exitWithError(`${name} ended unexpectedly.`, output);
  });
}
