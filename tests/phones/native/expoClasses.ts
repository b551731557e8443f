type Listener = (...content: unknown[]) => void;

/** Replaces the classes that Expo's native code adds to the runtime. */
export class EventEmitter {
  #listeners: [name: string, listener: Listener][] = [];

  addListener(name: string, listener: Listener) {
    this.#listeners.push([name, listener]);
    return { remove: () => this.removeListener(name, listener) };
  }

  removeListener(name: string, listener: Listener) {
    this.#listeners = this.#listeners.filter((entry) => entry[0] !== name || entry[1] !== listener);
  }

  removeAllListeners(name: string) {
    this.#listeners = this.#listeners.filter((entry) => entry[0] !== name);
  }

  emit(name: string, ...content: unknown[]) {
    for (const [heard, listener] of this.#listeners) if (heard === name) listener(...content);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
