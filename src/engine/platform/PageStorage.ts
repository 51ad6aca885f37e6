import type { KeyValueStorage } from './Platform';

/** The page's own store. Where a page may not store, it remembers until it is closed. */
export class PageStorage implements KeyValueStorage {
  private readonly store = usableStorage();
  private readonly memory = new Map<string, string>();

  get(key: string): string | null {
    return this.store ? this.store.getItem(key) : (this.memory.get(key) ?? null);
  }

  set(key: string, value: string): boolean {
    if (!this.store) {
      this.memory.set(key, value);
      return true;
    }
    try {
      this.store.setItem(key, value);
      return true;
    } catch {
      return false;
    }
  }

  remove(key: string): void {
    this.store?.removeItem(key);
    this.memory.delete(key);
  }

  keys(): string[] {
    return this.store ? Object.keys(this.store) : [...this.memory.keys()];
  }

  clear(): void {
    this.store?.clear();
    this.memory.clear();
  }
}

function usableStorage(): Storage | null {
  try {
    return window.localStorage;
  } catch {
    return null;
  }
}
