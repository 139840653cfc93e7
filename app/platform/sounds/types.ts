export interface Sound {
  /** From the start; resolves at its end, never when it is stopped before. */
  play(): Promise<void>;
  stop(): void;
}
