import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";

/** Returns the size in bytes of all scripts that an export contains for a platform. */
export function sizeOf(folder, platform) {
  const code = join(folder, "_expo/static/js", platform);
  return readdirSync(code)
    .filter((file) => !file.endsWith(".map"))
    .reduce((sum, file) => sum + statSync(join(code, file)).size, 0);
}
