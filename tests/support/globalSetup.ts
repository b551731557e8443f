import { buildWeb } from "../../tools/lib/webBuild.mjs";

/** Builds the app for the tests if its sources have changed. */
export default async function globalSetup() {
  const { code, output, folder } = await buildWeb();
  if (code !== 0) throw new Error(`The app could not be built.\n${output}`);
  process.env.WEB_BUILD = folder;
}
