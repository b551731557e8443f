import type { LocalWorld } from "../localWorld";
import type { ConnectedApps } from "./connectedApps";
import { firstDocument } from "./firstDocuments";

export type DocumentFields = Record<string, unknown>;

/** The remote switches: each as it stands at the start until someone changes or deletes it. */
export class Documents {
  readonly #changed = new Map<string, DocumentFields | undefined>();

  constructor(private readonly apps: ConnectedApps) {}

  read(path: string, world: LocalWorld): DocumentFields | undefined {
    return this.#changed.has(path) ? this.#changed.get(path) : firstDocument(path, world);
  }

  write(path: string, fields: DocumentFields | undefined): void {
    this.#changed.set(path, fields);
    this.apps.send("document", { path });
  }
}
