import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { Script } from "node:vm";
import { phoneFiles } from "../../tools/lib/phoneBuild.mjs";

export type System = "android" | "ios";

/** What the script is called in stacks. */
const FILE_NAME = "bundle.js";

/** A phone's built script. It is compiled once, and runs anew on every phone that is started. */
export class Bundle {
  readonly script: Script;
  /** The app's configuration, as its native part would carry it. */
  readonly config: { version: string; extra: Record<string, unknown> };
  /** The path of each module, by its number. */
  readonly modules: string[];
  #map?: SourceMap;

  /** `name` chooses another script than the app's own. */
  constructor(
    readonly system: System,
    name: string = system,
  ) {
    const { script, facts } = phoneFiles(name);
    const source = readFileSync(script, "utf8").replace(/^\/\/# sourceMappingURL=.*$/m, "");
    this.script = new Script(source, { filename: FILE_NAME });
    ({ config: this.config, modules: this.modules } = JSON.parse(readFileSync(facts, "utf8")));
  }

  /** The number of a module of the app, given as it is imported: "@/ui/popup/toast". */
  idOf(name: string): number {
    const path = name.replace(/^@\//, "src/");
    const id = this.modules.findIndex((file) => file.replace(/(\/index)?\.tsx?$/, "") === path);
    if (id < 0) throw new Error(`The bundle has no module ${name}.`);
    return id;
  }

  /** Turns the places of a stack into those of the sources. */
  withSourcePlaces(text: string): string {
    return text.replace(/bundle\.js:(\d+):(\d+)/g, (place, line, column) => {
      this.#map ??= new SourceMap(JSON.parse(readFileSync(phoneFiles(this.system).map, "utf8")));
      const entry = this.#map.findEntry(Number(line) - 1, Number(column) - 1);
      return "originalSource" in entry ? `${entry.originalSource.slice(1)}:${entry.originalLine + 1}` : place;
    });
  }
}
