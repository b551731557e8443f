import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { Script } from "node:vm";
import { phoneFiles } from "../../tools/lib/phoneBuild.mjs";

export type System = "android" | "ios";

/** The built script of a phone. It is compiled once, and then run on each simulated phone. */
export class Bundle {
  /** The name of the script in stack traces and profiles. */
  static readonly fileName = "bundle.js";
  readonly script: Script;
  /** The app's configuration, which a real phone reads from the native project. */
  readonly config: { version: string; extra: Record<string, unknown> };
  /** The path of each module, by module id. */
  readonly modules: string[];
  #map?: SourceMap;

  /** `name` selects another script than the app's. */
  constructor(
    readonly system: System,
    name: string = system,
  ) {
    const { script, facts } = phoneFiles(name);
    const source = readFileSync(script, "utf8").replace(/^\/\/# sourceMappingURL=.*$/m, "");
    this.script = new Script(source, { filename: Bundle.fileName });
    ({ config: this.config, modules: this.modules } = JSON.parse(readFileSync(facts, "utf8")));
  }

  /** Returns the id of a module by its import path, for example "@/ui/overlay/toast/toast". */
  getModuleId(name: string): number {
    const path = name.replace(/^@\//, "src/");
    const id = this.modules.findIndex((file) => file.replace(/(\/index)?\.tsx?$/, "") === path);
    if (id < 0) throw new Error(`The bundle has no module ${name}.`);
    return id;
  }

  /** Replaces the positions in a stack trace with those in the source files. */
  withSourcePositions(text: string): string {
    return text.replace(/bundle\.js:(\d+):(\d+)/g, (place, line, column) => {
      this.#map ??= new SourceMap(JSON.parse(readFileSync(phoneFiles(this.system).map, "utf8")));
      const entry = this.#map.findEntry(Number(line) - 1, Number(column) - 1);
      return "originalSource" in entry ? `${entry.originalSource.slice(1)}:${entry.originalLine + 1}` : place;
    });
  }
}
