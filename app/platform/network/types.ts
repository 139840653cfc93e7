export interface NetworkState {
  /** "none" without a connection, otherwise the system's name for it: "wifi", "cellular", "unknown" … */
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  ipAddress: string | null;
}

export interface Network {
  read(): Promise<NetworkState>;
  /** Calls back with the current state at once, then with each change. Returns the unsubscribe function. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
