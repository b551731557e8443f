import { spawn } from "node:child_process";
import { once } from "node:events";
import { setTimeout as pause } from "node:timers/promises";
import { fileURLToPath } from "node:url";

/** The project's folder: every command runs there. */
export const projectRoot = fileURLToPath(new URL("../..", import.meta.url));

const running = new Set();
let ending = false;

function end(child, signal) {
  try {
    // Each child leads a group of its own, so that its own children end with it.
    process.kill(-child.pid, signal);
  } catch {
    // It has just ended by itself.
  }
}

process.on("exit", () => {
  for (const child of running) end(child, "SIGKILL");
});

/** For the commands that a person ends with Ctrl-C: whatever they started ends with them. */
export function endChildrenWithMe() {
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) {
    process.on(signal, () => {
      ending = true;
      const closed = [...running].map((child) => once(child, "close"));
      for (const child of running) end(child, "SIGTERM");
      Promise.race([Promise.all(closed), pause(2000)]).then(() => process.exit(130));
    });
  }
}

/**
 * Starts a program of the project. What it prints is kept instead of shown.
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
  return { ended, output, stop: () => end(child, "SIGTERM") };
}

/** Runs a program of the project to its end: gives its exit code and all that it printed. */
export function run(command, env) {
  return start(command, env).ended;
}

/** A program that an npm package brought. */
export function packageProgram(name) {
  return `${projectRoot}node_modules/.bin/${name}`;
}

/** Tells the person at the screen, unless that person has just ended everything. */
export function say(text) {
  if (!ending) console.log(text);
}

/** Says in one sentence why it cannot go on, and ends. */
export function giveUp(sentence, details = "") {
  if (ending) return new Promise(() => {});
  if (details) console.error(details);
  console.error(sentence);
  return process.exit(1);
}

/** For programs that have to run as long as this one: says what they printed when they end before. */
export function needs(name, { ended }) {
  ended.then(({ output }) => {
    giveUp(`${name} ended unexpectedly.`, output);
  });
}
