/** Which title a shared part of the pages is about. */
export interface TitleRef {
  kind: 'show' | 'movie' | 'episode';
  id: number;
}
