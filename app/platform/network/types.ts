export interface NetworkState {
  /** "none" without a connection, else the system's word for it: "wifi", "cellular", "unknown" … */
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  ipAddress: string | null;
}

export interface Network {
  read(): Promise<NetworkState>;
  /** Tells the present state at once, then each change; gives back the removal. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
