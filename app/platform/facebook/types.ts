export interface FacebookProfile {
  id: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  picture?: {data: {url: string; is_silhouette: boolean}};
}

export interface Facebook {
  /**
   * The access token; null when the member cancels, or Facebook gives none. `onRefused` is called if the member doesn't
   * let Facebook track them, as it demands on iOS.
   */
  logIn(onRefused: () => void): Promise<string | null>;
  /** Who has logged in. */
  profile(): Promise<FacebookProfile>;
}
