import type { ConnectedApps } from "./connectedApps";

type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof value === "object" && value !== null && !Array.isArray(value);
const partsOf = (path: string) => path.split("/").filter(Boolean);

/** A tree of values addressed by path. Apps receive the path of each change. */
export class Realtime {
  readonly #root: Node = {};

  constructor(private readonly apps: ConnectedApps) {}

  get(path: string): unknown {
    return partsOf(path).reduce<unknown>((node, part) => (isNode(node) ? node[part] : undefined), this.#root);
  }

  /** `undefined` deletes the value. */
  set(path: string, value: unknown): void {
    const parts = partsOf(path);
    const name = parts.pop();
    if (!name) throw new Error("A value needs a path below the root.");
    let node = this.#root;
    for (const part of parts) {
      const child = node[part];
      const branch = isNode(child) ? child : {};
      node[part] = branch;
      node = branch;
    }
    node[name] = value;
    this.apps.send("realtime", { path });
  }
}
