import { buildWeb } from "../../tools/lib/webBuild.mjs";

/** The tests open the built app: it is built anew whenever its sources have changed. */
export default async function globalSetup() {
  const { code, output, folder } = await buildWeb();
  if (code !== 0) throw new Error(`The app could not be built.\n${output}`);
  process.env.WEB_BUILD = folder;
}
