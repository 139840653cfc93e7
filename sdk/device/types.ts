/** What the service sends pushes for. */
export interface PushSubscription {
  type: string;
  id?: number;
}

export interface DevicePayloads {
  PUSH_SUBSCRIBED: {subscription?: PushSubscription};
  PUSH_ENDED: {subscription?: PushSubscription};
  FETCH_RADIO_LIVE: {title?: string};
}
