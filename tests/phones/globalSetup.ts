import { buildPhones } from "../../tools/lib/phoneBuild.mjs";

/** The bundles are built anew whenever their sources have changed. */
export default async function globalSetup() {
  const { code, output } = await buildPhones();
  if (code !== 0) throw new Error(`The phones' bundles could not be built.\n${output}`);
}
