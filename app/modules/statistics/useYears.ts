import {useState} from 'react';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {getMember, getMemberYearStats} from '#/sdk/members/selectors';
import {type Year, yearsSince} from './figures';

/**
 * What a member did in each year since they joined, newest first. Nothing while that is loading. The signed-in member's
 * own years are kept on the device.
 */
export function useYears(userId: number, isMainUser: boolean): Year[] | undefined {
  const joined = useSelector(state => getMember(state, {memberId: userId})?.subscription);
  const known = useSelector(state => getMemberYearStats(state, {memberId: userId}));
  const [kept] = useState(() => (isMainUser ? AppStorage.memberStats.get() : {}));
  const years = joined ? yearsSince(Number(joined)) : [];
  const {state} = useLoad(async () => {
    const answers = await Promise.all(
      years.map(year => handle('members').doFetchMemberYearStats({memberId: userId, year})),
    );
    const stats = answers.flatMap(answer => (answer ? [[answer.payload.year, answer.payload.stats]] : []));
    if (stats.length < years.length) return undefined;
    if (isMainUser && joined) AppStorage.memberStats.set(Object.fromEntries(stats));
    return true;
  }, [userId, joined]);

  // All at once, since each one more would move the others.
  const isThere = state !== 'loading' || years.every(year => known?.[year]);
  const shown = isThere ? {...kept, ...known} : kept;
  if (!isThere && Object.keys(kept).length === 0) return undefined;
  return Object.entries(shown)
    .map(([year, stats]) => ({...stats, year: Number(year)}))
    .sort((one, other) => other.year - one.year);
}
