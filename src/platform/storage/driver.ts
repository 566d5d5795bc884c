import type { KeyValueStore } from './types';

const PREFIX = 'tavo:';

/** Used where the browser refuses storage (private windows, a full disk), and outside a browser. */
function inMemory(): Storage {
  const values = new Map<string, string>();
  return {
    get length() {
      return values.size;
    },
    key: (index) => [...values.keys()][index] ?? null,
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
    clear: () => values.clear(),
  };
}

function browserStorage(): Storage {
  try {
    const storage = window.localStorage;
    storage.setItem(`${PREFIX}probe`, '1');
    storage.removeItem(`${PREFIX}probe`);
    return storage;
  } catch {
    return inMemory();
  }
}

const storage = browserStorage();

export const driver: KeyValueStore = {
  get(key) {
    const text = storage.getItem(PREFIX + key);
    return text === null ? undefined : (JSON.parse(text) as string | number | boolean);
  },
  set(key, value) {
    try {
      storage.setItem(PREFIX + key, JSON.stringify(value));
    } catch (error) {
      console.warn('[STORAGE] could not save', key, error);
    }
  },
  remove: (key) => storage.removeItem(PREFIX + key),
  clear() {
    const keys = Array.from({ length: storage.length }, (_, index) => storage.key(index));
    for (const key of keys) if (key?.startsWith(PREFIX)) storage.removeItem(key);
  },
};
