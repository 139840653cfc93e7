/** Opens the system's share sheet for an address. Resolves also if the member closes it. */
export type ShareLink = (address: string) => Promise<void>;
