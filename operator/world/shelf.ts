import { refusal } from "./refusal";

/** Things of one kind, by id, in the order in which they came. */
export class Shelf<T extends { id: string }> {
  readonly #entries = new Map<string, T>();

  constructor(
    /** It stands in the message when one is missing. */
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

  /** The one with this id; refuses the request when there is none. */
  need(id: string): T {
    const entry = this.#entries.get(id);
    if (!entry) throw refusal(`Could not find the ${this.label}`);
    return entry;
  }

  pick(ids: Iterable<string>): T[] {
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
