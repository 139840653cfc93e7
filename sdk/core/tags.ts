const tagsOf = (tags = '') => tags.split(',').filter(Boolean);

/** A member's tags of a title, joined with ",", with or without further ones. */
export function withTags(current: string | undefined, tags: string, isAdded: boolean): string {
  const others = tagsOf(current).filter(tag => !tagsOf(tags).includes(tag));
  return (isAdded ? [...others, ...tagsOf(tags)] : others).join(',');
}
