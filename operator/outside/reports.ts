/** Something that the app has reported to one of the outside services. */
export interface Report {
  sink: string;
  device: string;
  /** When it happened, by the clock of the app's device. */
  at: number;
  [content: string]: unknown;
}

const KEPT_PER_SINK = 500;

export class Reports {
  #bySink = new Map<string, Report[]>();

  add(sink: string, device: string, contents: { at: number }[]): void {
    const reports = [...(this.#bySink.get(sink) ?? []), ...contents.map((content) => ({ sink, device, ...content }))];
    this.#bySink.set(sink, reports.slice(-KEPT_PER_SINK));
  }

  /** Oldest first. */
  list({ sink, device }: { sink?: string | null; device?: string | null } = {}): Report[] {
    const reports = sink ? (this.#bySink.get(sink) ?? []) : [...this.#bySink.values()].flat();
    return reports.filter((report) => !device || report.device === device).sort((one, other) => one.at - other.at);
  }

  clear(): void {
    this.#bySink.clear();
  }
}
