import {createValue, useValue} from '#/app/value';
import {AppStorage} from './storage';

/** What the member writes somewhere, and what they chose with it. */
export interface Written {
  text: string;
}
type Drafts = Readonly<Record<string, Written>>;

/** They outlive their fields, so that nothing is lost when a screen is left or a sheet is pulled down. */
const drafts = createValue<Drafts>({});
let owner: number | undefined;

/** On the phone there are so many at most, the latest ones. */
const KEPT = 50;

/** Takes up what a member has written in earlier runs of the app. */
export function openDrafts(memberId?: number) {
  owner = memberId;
  drafts.set(memberId === undefined ? {} : AppStorage.drafts.get(memberId));
}

export const readDraft = <D extends Written>(key: string, empty: D): D =>
  (drafts.get()[key] as D | undefined) ?? empty;

/** Nothing ends the draft. `kept` is what the next run of the app begins with, if that differs. */
export function writeDraft<D extends Written>(key: string, draft: D | undefined, kept = draft) {
  const {[key]: _, ...others} = drafts.get();
  drafts.set(draft ? {...others, [key]: draft} : others);
  if (owner === undefined) return;
  const {[key]: before, ...rest} = AppStorage.drafts.get(owner);
  if (!before && !kept?.text) return;
  const all = Object.entries(kept?.text ? {...rest, [key]: kept} : rest);
  AppStorage.drafts.set(owner, Object.fromEntries(all.slice(-KEPT)));
}

/** Finds the drafts of a kind that have a text. */
export const findDrafts = <D extends Written>(kind: string): D[] =>
  Object.entries(drafts.get()).flatMap(([key, draft]) =>
    key.startsWith(kind) && draft.text.trim() ? [draft as D] : [],
  );

/** Shows a draft, or a part of it. */
export const useDrafts = <T>(select: () => T): T => useValue(drafts, select);

/**
 * `useState` for a form in which the member writes. It is still there when the form opens again, until `writeDraft`
 * ends it:
 *
 *     const [review, change] = useDraft(`review ${id}`, EMPTY);
 */
export function useDraft<D extends Written>(key: string, empty: D) {
  const draft = useDrafts(() => readDraft(key, empty));
  const change = (changes: Partial<D>) => writeDraft(key, {...readDraft(key, empty), ...changes});
  return [draft, change] as const;
}

/** Ends a draft that was sent, unless the member has gone on writing. */
export function endDraft(key: string, sent: string) {
  if (drafts.get()[key]?.text === sent) writeDraft(key, undefined);
}
