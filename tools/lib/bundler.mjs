import { resolve } from "node:path";
import { packageProgram, projectRoot, run, start } from "./processes.mjs";

const QUIET = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", BROWSER: "none" };

/** Starts the development server of the bundler. */
export function startBundler(port, env) {
  return start([packageProgram("expo"), "start", "--port", String(port)], { ...QUIET, ...env });
}

/** Builds the production bundles for the given platforms. */
export function exportBundles(platforms, folder, project = projectRoot) {
  const chosen = platforms.flatMap((platform) => ["--platform", platform]);
  // Without source maps, the compiler writes debug information into the bytecode.
  if (platforms.some((platform) => platform !== "web")) chosen.unshift("--source-maps");
  const command = [packageProgram("expo"), "export", ...chosen, "--output-dir", resolve(projectRoot, folder), project];
  return run(command, { ...QUIET, CI: "1" });
}

/** Builds a phone's script like its native build, but does not compile it for Hermes. */
export function exportScript(platform, entry, script, map, project = projectRoot) {
  const options = {
    "--platform": platform,
    "--entry-file": entry,
    "--bundle-output": script,
    "--sourcemap-output": map,
    "--dev": "false",
    "--minify": "false",
    "--unstable-transform-profile": "hermes-stable",
  };
  return run([packageProgram("expo"), "export:embed", ...Object.entries(options).flat(), project], {
    ...QUIET,
    CI: "1",
  });
}
