import type { LocalWorld } from "../localWorld";
import type { ConnectedApps } from "./connectedApps";
import { initialDocument } from "./initialDocuments";

export type DocumentFields = Record<string, unknown>;

/** The remote switches: the initial ones, and those that were changed or deleted since. */
export class Documents {
  readonly #changed = new Map<string, DocumentFields | undefined>();

  constructor(private readonly apps: ConnectedApps) {}

  read(path: string, world: LocalWorld): DocumentFields | undefined {
    return this.#changed.has(path) ? this.#changed.get(path) : initialDocument(path, world);
  }

  write(path: string, fields: DocumentFields | undefined): void {
    this.#changed.set(path, fields);
    this.apps.send("document", { path });
  }
}
