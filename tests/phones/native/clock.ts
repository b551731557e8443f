import { setImmediate as nextTurn } from "node:timers/promises";

interface Timer {
  due: number;
  run: () => void;
  interval?: number;
}

/**
 * The simulated clock of a phone. It runs only while a test waits, and stops while a request is pending, so animations
 * take no real time and a slow machine causes no timeouts.
 */
export class Clock {
  readonly startedAt = Date.now();
  /** Milliseconds since the start. */
  now = 0;
  readonly #timers = new Map<number, Timer>();
  readonly #pending = new Set<Promise<unknown>>();
  #lastId = 0;

  constructor(private readonly onError: (error: unknown) => void) {}

  setTimer(delay: number, run: () => void, interval?: number): number {
    this.#timers.set(++this.#lastId, { due: this.now + Math.max(Number(delay) || 0, 1), run, interval });
    return this.#lastId;
  }

  cancel(id: number) {
    this.#timers.delete(id);
  }

  /** Stops the clock until this work outside the phone is done. */
  hold<Result>(work: Promise<Result>): Promise<Result> {
    const forget = () => this.#pending.delete(ended);
    const ended: Promise<unknown> = work.then(forget, forget);
    this.#pending.add(ended);
    return work;
  }

  async pass(duration: number) {
    const end = this.now + duration;
    await this.#waitForPendingWork();
    for (let due = this.#nextDue(); due <= end; due = this.#nextDue()) {
      this.now = due;
      for (const [id, timer] of [...this.#timers]) if (timer.due === due) await this.#fire(id, timer);
      await this.#waitForPendingWork();
    }
    this.now = end;
  }

  #nextDue() {
    return Math.min(...Array.from(this.#timers.values(), ({ due }) => due));
  }

  async #fire(id: number, timer: Timer) {
    if (!this.#timers.has(id)) return;
    if (timer.interval === undefined) this.#timers.delete(id);
    else timer.due += Math.max(timer.interval, 1);
    try {
      timer.run();
    } catch (error) {
      this.onError(error);
    }
    await nextTurn();
  }

  async #waitForPendingWork() {
    await nextTurn();
    while (this.#pending.size > 0) {
      await Promise.all(this.#pending);
      await nextTurn();
    }
  }
}
