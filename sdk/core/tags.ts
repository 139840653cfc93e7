const tagsOf = (tags = '') => tags.split(',').filter(Boolean);

/** Tags that are added to a title or removed from it, joined with ",". */
export interface TagsChange {
  names: string;
  isAdded: boolean;
}

/** A member's tags of a title after a change. */
export function withTags(current: string | undefined, {names, isAdded}: TagsChange): string {
  const changed = tagsOf(names);
  const others = tagsOf(current).filter(tag => !changed.includes(tag));
  return (isAdded ? [...others, ...changed] : others).join(',');
}
