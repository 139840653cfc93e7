import type {SearchChoice} from '#/app/services/storage';

/** A choice that the member types has no key. */
export type Choice = Omit<SearchChoice, 'key'> & {key?: string};

export function toggle<C extends Choice>(chosen: C[], choice: C, isSingle = false): C[] {
  const others = chosen.filter(({id}) => id !== choice.id);
  if (others.length < chosen.length) return others;
  return isSingle ? [choice] : [...chosen, choice];
}

/** Chooses what the member typed or picked elsewhere. If it is on offer already, that is chosen. */
export function addEntry(offered: Choice[], chosen: Choice[], entry: Omit<Choice, 'id'>): Choice[] {
  const known = offered.find(({key, text}) => (entry.key ? key === entry.key : text === entry.text));
  const highest = Math.max(-1, ...[...offered, ...chosen].map(({id}) => Number(id)));
  const choice = known ?? {...entry, id: highest + 1};
  return chosen.some(({id}) => id === choice.id) ? chosen : [...chosen, choice];
}

export const uniqueById = <C extends Choice>(choices: C[]): C[] => [
  ...new Map(choices.map(choice => [choice.id, choice])).values(),
];
