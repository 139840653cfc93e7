export interface Badge {
  id: number;
  name: string;
  description: string;
  picture_url: string;
  /** Above 0 once won. */
  level: number;
  width: number;
  height: number;
}

type Rest = Record<string, unknown>;

export interface BadgesPayloads {
  FETCH_BADGE: Rest & {badgeId: number; badge: Badge};
  FETCH_MANY_BADGES: Rest & {badgeIds: number[]; badges: Badge[]};
  POST_ELEVATOR_BADGE: Rest & {response: {badge?: Badge}};
}
