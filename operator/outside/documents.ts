import type { World } from "../world/world";
import type { ConnectedApps } from "./connectedApps";
import { firstDocuments } from "./firstDocuments";

export type DocumentFields = Record<string, unknown>;

const PATH = /^remote_config\/(?:dev|prod)\/(\w+)\/data$/;

/** The remote switches: each as it stands at the start until someone changes or deletes it. */
export class Documents {
  readonly #changed = new Map<string, DocumentFields | undefined>();

  constructor(private readonly apps: ConnectedApps) {}

  read(path: string, world: World): DocumentFields | undefined {
    if (this.#changed.has(path)) return this.#changed.get(path);
    const collection = PATH.exec(path)?.[1] ?? "";
    return firstDocuments[collection]?.(world);
  }

  write(path: string, fields: DocumentFields | undefined): void {
    this.#changed.set(path, fields);
    this.apps.send("document", { path });
  }
}
