import {useSelector} from '#/app/store';
import {SignInCard} from '../../auth/SignInCard';
import {FiltersBar} from '../filters/FiltersBar';
import {getFilterCount} from '../filters/params';

/**
 * What stands above titles that were found: the filters that narrowed them and, for visitors, the way to an account.
 */
export function TitlesTop() {
  const isVisitor = useSelector(({user}) => !user.token);
  const hasFilters = useSelector(state => getFilterCount(state) > 0);
  return (
    <>
      {hasFilters && <FiltersBar />}
      {isVisitor && <SignInCard />}
    </>
  );
}
