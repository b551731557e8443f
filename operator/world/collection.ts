import { refusal } from "./refusal";

/** Entries by id, in insertion order. */
export class Collection<T extends { id: string }> {
  readonly #entries = new Map<string, T>();

  constructor(
    /** Used in the message of a refusal. */
    private readonly label: string,
    entries: Iterable<T> = [],
  ) {
    for (const entry of entries) this.add(entry);
  }

  get size(): number {
    return this.#entries.size;
  }

  get all(): T[] {
    return [...this.#entries.values()];
  }

  get(id: string | null | undefined): T | undefined {
    return id ? this.#entries.get(id) : undefined;
  }

  /** Throws a refusal when there is no entry with this id. */
  getOrThrow(id: string): T {
    const entry = this.#entries.get(id);
    if (!entry) throw refusal(`Could not find the ${this.label}`);
    return entry;
  }

  getMany(ids: Iterable<string>): T[] {
    return [...ids].flatMap((id) => this.#entries.get(id) ?? []);
  }

  add(entry: T): T {
    this.#entries.set(entry.id, entry);
    return entry;
  }

  remove(id: string): boolean {
    return this.#entries.delete(id);
  }
}
