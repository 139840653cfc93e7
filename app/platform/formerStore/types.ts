/** Text by key, in React Native's own storage. This app kept everything there before it had a faster one. */
export interface FormerStore {
  keys(): Promise<readonly string[]>;
  get(key: string): Promise<string | null>;
  remove(key: string): Promise<void>;
}
