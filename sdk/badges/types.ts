export interface Badge {
  id: number;
  name: string;
  description: string;
  picture_url: string;
  /** Above 0 once won. */
  level: number;
  width: number;
  height: number;
  /** When the member won it, in lists of theirs. */
  date?: string;
}

export interface BadgesPayloads {
  FETCH_BADGE: {badgeId: number; badge: Badge};
  FETCH_MANY_BADGES: {badgeIds: number[]; badges: Badge[]};
  POST_ELEVATOR_BADGE: {response: {badge?: Badge}};
}
