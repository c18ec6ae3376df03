/** An emitter for events without data. */
export class EventEmitter<Name extends string> {
  private readonly listeners = new Map<Name, Set<() => void>>();

  once(name: Name, listener: () => void) {
    const listeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, listeners.add(listener));
  }

  emit(name: Name) {
    const listeners = this.listeners.get(name);
    this.listeners.delete(name);
    listeners?.forEach((listener) => listener());
  }

  removeAllListeners() {
    this.listeners.clear();
  }
}
