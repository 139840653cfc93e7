import type {SearchChoice} from '#/app/services/storage';
import type {Tag} from '#/sdk/shows/types';

/** Something to choose from a list. What the member typed has no key. */
export type Choice = Omit<SearchChoice, 'key'> & {key?: string};

export function toggle<C extends Choice>(chosen: C[], choice: C, isSingle = false): C[] {
  const others = chosen.filter(({id}) => id !== choice.id);
  if (others.length < chosen.length) return others;
  return isSingle ? [choice] : [...chosen, choice];
}

/** Adds an entry that was typed or picked elsewhere, or chooses the same one if it is there already. */
export function addEntry(offered: Choice[], chosen: Choice[], entry: Omit<Choice, 'id'>): Choice[] {
  const all = [...offered, ...chosen];
  const known = all.find(({key, text}) => (entry.key ? key === entry.key : text === entry.text));
  const highest = Math.max(-1, ...all.map(({id}) => Number(id)));
  const choice = known ?? {...entry, id: highest + 1};
  return chosen.some(({id}) => id === choice.id) ? chosen : [...chosen, choice];
}

/** Leaves one choice for each id: the later one, since an update may have given a stored choice's id to another. */
export const lastOfEach = <C extends Choice>(choices: C[]): C[] => [
  ...new Map(choices.map(choice => [choice.id, choice])).values(),
];

/** The tags that titles must have, and those that they must not. */
export interface ChosenTags {
  included: Tag[];
  excluded: Tag[];
}

const has = (tags: Tag[], {tag}: Tag) => tags.some(other => other.tag === tag);
const without = (tags: Tag[], {tag}: Tag) => tags.filter(other => other.tag !== tag);

export function markOf({included, excluded}: ChosenTags, tag: Tag): keyof ChosenTags | undefined {
  if (has(included, tag)) return 'included';
  return has(excluded, tag) ? 'excluded' : undefined;
}

/** Moves a tag on: from neither to included, then to excluded, then back. */
export function markNext({included, excluded}: ChosenTags, tag: Tag): ChosenTags {
  if (has(included, tag)) return {included: without(included, tag), excluded: [...excluded, tag]};
  if (has(excluded, tag)) return {included, excluded: without(excluded, tag)};
  return {included: [...included, tag], excluded};
}
