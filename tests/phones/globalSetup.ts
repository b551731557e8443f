import { buildPhones } from "../../tools/lib/phoneBuild.mjs";

/** Builds the bundles if their sources have changed. */
export default async function globalSetup() {
  const { code, output } = await buildPhones();
  if (code !== 0) throw new Error(`The phones' bundles could not be built.\n${output}`);
}
