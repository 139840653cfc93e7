/** Secrets, kept by the system itself: member tokens and sign-in credentials. */
export interface SecureStore {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
}
