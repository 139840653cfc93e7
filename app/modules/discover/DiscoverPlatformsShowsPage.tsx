import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {getOwnPlatforms} from '#/app/store/selectors/platforms';
import {NO_RECORDS} from '#/sdk/core/records';
import {PreferredPlatforms} from '../titles/PreferredPlatforms';
import {ShowsGrid} from './ShowsGrid';

/** Shows that the page before has found. */
export function DiscoverPlatformsShowsPage({route}: ScreenProps<'DiscoverPlatformsShowsPage'>) {
  const {title = '', shows = NO_RECORDS, platformId} = route.params;
  const own = useSelector(getOwnPlatforms);
  return (
    <PreferredPlatforms value={platformId === undefined ? own : [platformId, ...own]}>
      <ShowsGrid title={title} shows={shows} />
    </PreferredPlatforms>
  );
}
