/**
 * Text by key, kept between runs. Reading and writing are synchronous, so that the first render has the last state, and
 * a restart loses nothing.
 */
export interface KeyValueStore {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
}
