export interface PushMessage {
  body?: string;
  /** What the service sent along. */
  data?: Record<string, unknown>;
  badge?: number;
}

/** The push service. It identifies this device by a subscription, and the member by an id and tags. */
export interface Push {
  start(appId: string): void;
  /** Null after the first start, until the service knows this device. */
  subscriptionId(): Promise<string | null>;
  /** Calls back once, when the service knows this device. */
  onSubscribed(listener: () => void): void;
  /** Messages that the member opens, including the one that started the app. Returns the unsubscribe function. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** Messages that arrive while the app is in front. They are not shown. */
  onReceived(listener: (message: PushMessage) => void): () => void;
  setMember(id: string): void;
  removeMember(): void;
  setTags(tags: Record<string, string>): void;
  removeTags(names: string[]): void;
  /** Asks for the permission if the system requires it. True when messages may be shown. */
  requestPermission(): Promise<boolean>;
  /** Removes the app's messages from the system's list. */
  clearDelivered(): void;
  /** The number on the app's icon, which only iOS lets an app set. */
  setBadge(count: number): void;
}
