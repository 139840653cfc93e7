/**
 * Text by key, kept between runs. Reading and writing are immediate on every platform, so that the first drawing
 * already shows the last known state, and a restart finds what was written just before it.
 */
export interface KeyValueStore {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
}
