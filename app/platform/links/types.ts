export interface Links {
  /** The link that started the app. After a restart it is the same again. */
  launch(): Promise<string | null>;
  /** Links that are opened while the app runs. Returns the unsubscribe function. */
  subscribe(listener: (link: string) => void): () => void;
  /** Opens the browser, or the app that the link belongs to. */
  open(link: string): Promise<void>;
  /** Whether an app on the device can open it. Works only for the schemes that the build declares. */
  canOpen(link: string): Promise<boolean>;
  /** Opens the system's settings for this app. */
  openSettings(): Promise<void>;
  /** Shows a web page over the app. */
  openInside(address: string): Promise<void>;
}
